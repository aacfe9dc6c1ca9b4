import { StyleSheet } from 'react-native';

import { myColors, riruvMyColors } from '../../core/theme/Theme';
import { tabBarHeight } from '../../platform/tabBarHeight';
import { IconAndLabel } from './IconAndLabel';
import { AuctionHomeStackNavigation } from '../stacks';
import { tabNavigator } from './tabNavigator';

/** The auction section has its home only. */
export const AuctionTabNavigation = tabNavigator(
  [{ name: 'HomeStack', stack: AuctionHomeStackNavigation, label: 'Home', icon: 'Home' }],
  {
    Content: ({ tab }) => <IconAndLabel tab={tab} color={riruvMyColors.primary} />,
    style: (bottomInset) => [
      styles.bar,
      { height: tabBarHeight({ android: 70, ios: 85 }, bottomInset) },
    ],
  },
);

const styles = StyleSheet.create({
  bar: {
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: myColors.borderLine,
    backgroundColor: myColors.white,
  },
});
