/*
 * Fixes the box, title and icon styles of AddButton and passes on the rest. Of the box itself a
 * caller can change only the width, since `style` goes to the view around it.
 */
import { StyleSheet } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { h, w } from '../../core/theme/sizing';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { AddButton, type AddButtonProps } from './AddButton';

/** ChooseLocation in the look of the shop edition's cart. */
export const ChooseLocationCartDarvo = ({ width = w(321), ...button }: AddButtonProps) => (
  <AddButton
    {...button}
    box={[styles.box, { width }]}
    titleStyle={styles.title}
    iconStyle={styles.icon}
    iconColor={myColors.blue2}
    pictureSize={17}
  />
);

const { darvoBlueColor } = darvoMyColors;

/**
 * Box sizes and the icon margin go through w and h, while radius and type sizes are plain numbers.
 */
const styles = StyleSheet.create({
  box: { height: h(51), borderWidth: 1, borderRadius: 15, borderColor: darvoBlueColor },
  title: { fontFamily: myfonts.Light, fontSize: 16, lineHeight: 20, color: darvoBlueColor },
  icon: { marginHorizontal: w(4) },
});
