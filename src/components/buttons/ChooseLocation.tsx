/*
 * Gives AddButton the box of FormStyles.container with a fixed border colour, a green title and a
 * 16-point picture.
 */
import { StyleSheet } from 'react-native';

import { screenWidth } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { FormStyles } from '../FormStyles';
import { AddButton, type AddButtonProps } from './AddButton';

/**
 * The default leaves 32 points beside the button: on a screen 390 wide it is 358.
 */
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
  title: { ...textStyles.text, color: myColors.green1 },
  icon: { marginStart: 4 },
});
