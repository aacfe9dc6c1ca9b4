import { StyleSheet } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { PngImages } from '../PngImages';
import { Text } from '../Text';
import { ChoiceDialog } from './ChoiceDialog';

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
  <ChoiceDialog
    isVisible={isVisible}
    label={fulltitle ?? `${strings('delete')} ${titleName}`}
    picture={PngImages.DeleteIcon}
    choices={[
      { title: notitle, onPress: onPressClose },
      { title: yestitle, onPress: onPressYes },
    ]}
  >
    <Text style={styles.question}>
      {fulltitle ?? (
        <>
          {strings('Do you really want to')} <Text style={styles.strong}>{strings('delete')}</Text>{' '}
          {strings('this')} {titleName}
          {strings('?')}
        </>
      )}
    </Text>
  </ChoiceDialog>
);

const styles = StyleSheet.create({
  question: {
    fontFamily: myfonts.Regular,
    fontSize: 14,
    lineHeight: 22,
    color: '#262626',
  },
  strong: { fontFamily: myfonts.SemiBold },
});
