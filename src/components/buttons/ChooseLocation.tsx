import { StyleSheet } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { screenWidth } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';
import { FormStyles } from '../FormStyles';
import { AddButton, type AddButtonProps } from './AddButton';

export const ChooseLocation = ({ width = screenWidth - 32, ...button }: AddButtonProps) => (
  <AddButton
    {...button}
    box={[FormStyles.container, styles.box, { width }]}
    titleStyle={styles.title}
    iconStyle={styles.icon}
    pictureSize={16}
  />
);

const styles = StyleSheet.create({
  box: { borderColor: '#0A4C26' },
  title: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.green1 },
  icon: { marginStart: 4 },
});
