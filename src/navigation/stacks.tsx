/*
 * Builds the stacks of all sections from their route tables, once, at import. The tab navigators
 * take most of them as the contents of their tabs. The home stacks of the meat and market sections
 * are wrapped in components that also handle what is chosen in the menu sheet.
 */
import { stackNavigator } from './stackNavigator';
import { auctionHomeRoutes } from './routes/auction';
import {
  addAdRoutes,
  marketAccountRoutes,
  marketCartRoutes,
  marketHomeRoutes,
  marketMenuTabRoutes,
  reservationsRoutes,
} from './routes/market';
import {
  accountRoutes,
  cartRoutes,
  homeRoutes,
  menuTabRoutes,
  notificationsRoutes,
} from './routes/meat';
import { marketMenuTargets, menuTargets } from './routes/menu';
import { inAppSignInRoutes, signInRoutes } from './routes/signIn';
import { useMenuRouting } from './useMenuRouting';

/**
 * The two share route names but not all screens: Login opens Login here and InAppLogin in the
 * stack below.
 */
export const LoginStackNavigation = stackNavigator(signInRoutes);
export const InAppLoginStack = stackNavigator(inAppSignInRoutes);

/**
 * Kept private, so that the stack can't be mounted without its menu routing.
 */
const HomeStack = stackNavigator(homeRoutes);
/**
 * A hook needs a component to run in, hence this wrapper. While the home stack is mounted, choices
 * in the menu are looked up in menuTargets.
 */
export function HomeStackNavigation() {
  useMenuRouting(menuTargets);
  return <HomeStack />;
}
export const CartStackNavigation = stackNavigator(cartRoutes);
export const AccountStackNavigation = stackNavigator(accountRoutes);
export const NotificationsStackNavigation = stackNavigator(notificationsRoutes);
/** The page of the meat section's menu tab, whose button opens the menu instead. */
export const EmptyPage = () => null;
export const MenuStackNavigation = stackNavigator(menuTabRoutes);

const MarketHomeStack = stackNavigator(marketHomeRoutes);
/**
 * The same arrangement with the market's targets, as equal ids lead elsewhere: 2 opens AddAd here
 * and Wallet in the meat section.
 */
export function HomeStackDarvoNavigation() {
  useMenuRouting(marketMenuTargets);
  return <MarketHomeStack />;
}
export const AddAdStackNavigation = stackNavigator(addAdRoutes);
export const CartStackDarvoNavigation = stackNavigator(marketCartRoutes);
export const AccountStackDarvoNavigation = stackNavigator(marketAccountRoutes);
export const MenuStackDarvoNavigation = stackNavigator(marketMenuTabRoutes);
/** Nothing leads to it yet. */
export const ReservationsStackNavigation = stackNavigator(reservationsRoutes);

export const AuctionHomeStackNavigation = stackNavigator(auctionHomeRoutes);
