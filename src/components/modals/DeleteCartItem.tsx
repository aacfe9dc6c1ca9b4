import { Image, StyleSheet, View } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { screenWidth } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';
import { Button } from '../buttons/Button';
import { PngImages } from '../PngImages';
import { Text } from '../Text';
import { Dialog } from './Dialog';

interface DeleteCartItemProps {
  isVisible?: boolean;
  /** The whole question; without it one is put together around `titleName`. */
  fulltitle?: string;
  /** The name of what is deleted. */
  titleName?: string;
  yestitle?: string;
  onPressYes?: () => void;
  notitle?: string;
  onPressClose?: () => void;
}

/** Asks before something is deleted. Only its two buttons answer. */
export const DeleteCartItem = ({
  isVisible,
  fulltitle,
  titleName = strings('Product'),
  yestitle = strings('Yes'),
  onPressYes,
  notitle = strings('No'),
  onPressClose,
}: DeleteCartItemProps) => (
  <Dialog isVisible={isVisible} backdrop="rgba(38, 74, 43,0.4)" style={styles.card}>
    <Image source={PngImages.DeleteIcon} style={styles.icon} accessible={false} />
    <Text style={styles.question}>
      {fulltitle ?? (
        <>
          {strings('Do you really want to')} <Text style={styles.strong}>{strings('delete')}</Text>{' '}
          {strings('this')} {titleName}
          {strings('?')}
        </>
      )}
    </Text>
    <View style={styles.buttons}>
      <Button
        title={notitle}
        onPress={onPressClose}
        style={[styles.button, styles.no]}
        titleStyle={styles.noText}
      />
      <Button
        title={yestitle}
        onPress={onPressYes}
        style={[styles.button, styles.yes]}
        titleStyle={styles.yesText}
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
    padding: 20,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  icon: { width: 32, height: 32 },
  question: {
    marginVertical: 12,
    fontFamily: myfonts.Regular,
    fontSize: 14,
    lineHeight: 22,
    color: '#262626',
  },
  strong: { fontFamily: myfonts.SemiBold },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, minHeight: 46, paddingHorizontal: 8, borderRadius: 8 },
  no: { borderWidth: 1, borderColor: myColors.green1 },
  yes: { backgroundColor: myColors.green1 },
  noText: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.green1 },
  yesText: { fontFamily: myfonts.Regular, fontSize: 14, color: '#FFFFFF' },
});
