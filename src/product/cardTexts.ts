import { StyleSheet } from 'react-native';

import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

/** What all cards of products are written in. */
export const cardTexts = StyleSheet.create({
  name: { fontFamily: myfonts.Medium, fontSize: 14, lineHeight: 19, color: myColors.textDarkNew },
  small: { fontFamily: myfonts.Light, fontSize: 12, lineHeight: 16, color: myColors.textPrimary },
  price: { fontFamily: myfonts.SemiBold, fontSize: 14, lineHeight: 20, color: myColors.primary },
  oldPrice: {
    fontFamily: myfonts.Light,
    fontSize: 12,
    lineHeight: 16,
    textDecorationLine: 'line-through',
    color: myColors.textPrimaryLight3,
  },
});
