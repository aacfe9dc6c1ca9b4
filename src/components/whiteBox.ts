import { StyleSheet } from 'react-native';

import { useIsMarket } from '../core/AppType';
import { darvoMyColors, myColors } from '../core/theme/Theme';

const box = {
  borderWidth: 1,
  borderColor: myColors.cardBorder,
  borderRadius: 8,
  backgroundColor: myColors.white,
};

/** The boxes of the checkout and of the orders. */
export const { whiteBox, marketBox, marketChosen } = StyleSheet.create({
  whiteBox: box,
  /** As round as the buttons and fields around it. */
  marketBox: { ...box, borderRadius: 15 },
  /** Of several boxes. */
  marketChosen: {
    borderColor: darvoMyColors.textColorInWhiteBG,
    backgroundColor: darvoMyColors.blue2Light,
  },
});

/** For what both sections show. */
export const useWhiteBox = () => (useIsMarket() ? marketBox : whiteBox);
