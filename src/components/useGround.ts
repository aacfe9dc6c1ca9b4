import { StyleSheet } from 'react-native';

import { useIsMarket } from '../core/AppType';
import { darvoMyColors, defultStyles } from '../core/theme/Theme';

/** What pages with white boxes stand on, in the grey of the section. */
export const useGround = () => (useIsMarket() ? market : defultStyles.containerNew);

const { market } = StyleSheet.create({
  market: { flex: 1, backgroundColor: darvoMyColors.grayBG },
});
