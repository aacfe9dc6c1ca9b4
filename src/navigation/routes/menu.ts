import type { CountType } from '../../core/store/sessionReducer';
import type { homeRoutes } from './meat';
import type { marketHomeRoutes, marketMenuTabRoutes } from './market';

/** Without a screen it is the first page of the tab. */
type MenuTarget = { resets?: CountType } & (
  | { tab: 'HomeStack'; screen?: keyof typeof homeRoutes | keyof typeof marketHomeRoutes }
  | { tab: 'MenuStack'; screen: keyof typeof marketMenuTabRoutes }
);

/** What the items of the menu sheet open, by their ids. */
export type MenuTargets = Partial<Record<number, MenuTarget>>;

export const menuTargets: MenuTargets = {
  2: { tab: 'HomeStack', screen: 'Wallet' },
  5: { tab: 'HomeStack', screen: 'Offers' },
  6: { tab: 'HomeStack', screen: 'TermsAndConditions' },
  7: { tab: 'HomeStack', screen: 'Support' },
  8: { tab: 'HomeStack', screen: 'StoreRegister' },
};

/** The menu tab has some of these pages too, but without the header that leads back. */
export const marketMenuTargets: MenuTargets = {
  1: { tab: 'HomeStack' },
  2: { tab: 'HomeStack', screen: 'AddAd' },
  3: { tab: 'HomeStack', screen: 'CartScreen' },
  4: { tab: 'HomeStack', screen: 'Notifications' },
  5: { tab: 'HomeStack', screen: 'Messages', resets: 'chat' },
  6: { tab: 'HomeStack', screen: 'TermsAndConditions' },
  7: { tab: 'HomeStack', screen: 'Support' },
};
