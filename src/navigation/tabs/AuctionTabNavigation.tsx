/*
 * Builds the auction section's navigator with a single tab in a bar below the screens.
 */
import { riruvMyColors } from '../../core/theme/Theme';
import { AuctionHomeStackNavigation } from '../stacks';
import { IconAndLabel } from './IconAndLabel';
import { tabNavigator } from './tabNavigator';

/** The auction section has its home only. */
export const AuctionTabNavigation = tabNavigator(
  [{ name: 'HomeStack', stack: AuctionHomeStackNavigation, label: 'Home', icon: 'Home' }],
  {
    // The colour doesn't depend on focus, as the only tab is always in front.
    Content: ({ tab }) => <IconAndLabel tab={tab} color={riruvMyColors.primary} />,
    heights: { android: 70, ios: 85 },
    style: { paddingVertical: 10 },
  },
);
