import { StyleSheet } from 'react-native';

import { myColors } from '../core/theme/Theme';

/** The boxes of the checkout and of the orders. */
export const { whiteBox } = StyleSheet.create({
  whiteBox: {
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
});
