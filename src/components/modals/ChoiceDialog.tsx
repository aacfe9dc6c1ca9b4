import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { screenWidth } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { Button, type ButtonProps } from '../buttons/Button';
import { CloseButton } from '../buttons/CloseButton';
import { Dialog } from './Dialog';

type Choice = Pick<ButtonProps, 'title' | 'onPress' | 'loading' | 'disabled'>;

interface ChoiceDialogProps {
  isVisible?: boolean;
  label?: string;
  picture: ImageSourcePropType;
  pictureSize?: number;
  /** The outlined button, and the filled one after it. */
  choices: [Choice, Choice];
  /** Where the customer may also leave it without a choice. */
  onClose?: () => void;
  children?: ReactNode;
}

/** A dialog with two buttons, which leave it. */
export const ChoiceDialog = ({
  isVisible,
  label,
  picture,
  pictureSize = 32,
  choices: [outlined, filled],
  onClose,
  children,
}: ChoiceDialogProps) => (
  <Dialog
    isVisible={isVisible}
    label={label}
    onClose={onClose}
    backdrop="rgba(38, 74, 43,0.4)"
    style={styles.card}
  >
    <View style={styles.top}>
      <Image
        source={picture}
        style={{ width: pictureSize, height: pictureSize }}
        accessible={false}
      />
      {onClose && <CloseButton onPress={onClose} />}
    </View>
    {children}
    <View style={styles.buttons}>
      <Button {...outlined} style={[styles.button, styles.outlined]} titleStyle={styles.title} />
      <Button
        {...filled}
        spinnerColor="#FFFFFF"
        style={[styles.button, styles.filled]}
        titleStyle={[styles.title, styles.white]}
      />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 200,
    width: screenWidth - 42,
    minHeight: 201,
    justifyContent: 'space-between',
    gap: 12,
    padding: 20,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  top: { flexDirection: 'row', justifyContent: 'space-between' },
  buttons: { flexDirection: 'row', gap: 12 },
  // The longer title gets more of the room.
  button: {
    minWidth: '40%',
    minHeight: 46,
    flexGrow: 1,
    flexShrink: 1,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  outlined: { borderWidth: 1, borderColor: myColors.green1 },
  filled: { backgroundColor: myColors.green1 },
  title: { ...textStyles.text, color: myColors.green1 },
  white: { color: '#FFFFFF' },
});
