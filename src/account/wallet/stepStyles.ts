import { StyleSheet } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';

/** The texts of the steps. What is strong has the colour of the section. */
export const stepStyles = StyleSheet.create({
  text: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textDarkNew },
  strong: { fontFamily: myfonts.SemiBold, fontSize: 14 },
});
