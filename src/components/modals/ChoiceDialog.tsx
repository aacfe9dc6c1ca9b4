/*
 * Lays out a picture, free content and two buttons on a card inside `Dialog`. Visibility belongs
 * to the caller: a press runs only the `onPress` of its choice, so that handler has to hide the
 * dialog. `onClose` decides both whether the close button is drawn and whether the back key and a
 * tap beside the card lead out. Without it, as in `DeleteCartItem` and `useLeaveQuestion`, one of
 * the two choices has to be pressed.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { useIsMarket } from '../../core/AppType';
import { screenWidth } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { useMyColors } from '../../core/theme/Theme';
import { Button, type ButtonProps } from '../buttons/Button';
import { CloseButton } from '../buttons/CloseButton';
import { Dialog } from './Dialog';

/**
 * A caller sets only these four; colours and shape are written after the spread below and so stay
 * with this component.
 */
type Choice = Pick<ButtonProps, 'title' | 'onPress' | 'loading' | 'disabled'>;

interface ChoiceDialogProps {
  isVisible?: boolean;
  /**
   * Goes to `Dialog` and isn't drawn on the card; the visible question comes in `children`.
   */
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
export function ChoiceDialog({
  isVisible,
  label,
  picture,
  pictureSize = 32,
  choices: [outlined, filled],
  onClose,
  children,
}: ChoiceDialogProps) {
  const { textColorInWhiteBG: color } = useMyColors();
  // `useIsMarket` is a hook called within this JSX, so no early return may come before it.
  return (
    <Dialog
      isVisible={isVisible}
      label={label}
      onClose={onClose}
      backdrop={useIsMarket() ? 'rgba(0, 0, 0, 0.5)' : 'rgba(38, 74, 43, 0.4)'}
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
        <Button
          {...outlined}
          style={[styles.button, styles.outlined, { borderColor: color }]}
          titleStyle={[textStyles.text, { color }]}
        />
        <Button
          {...filled}
          spinnerColor="#FFFFFF"
          style={[styles.button, { backgroundColor: color }]}
          titleStyle={[textStyles.text, styles.white]}
        />
      </View>
    </Dialog>
  );
}

/**
 * `position: 'absolute'` with `top: 200` takes the card out of the vertical centring of `Dialog`.
 */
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
  outlined: { borderWidth: 1 },
  white: { color: '#FFFFFF' },
});
