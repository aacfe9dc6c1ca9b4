import { AppConstants } from '../core/AppConstants';
import { AppType, currentAppType } from '../core/AppType';
import type { rootRoutes } from './routes/root';

const prefixes = ['kalvora://', AppConstants.KALVORA_SHARE_URL];

/** Named groups become the parameters of the route, as texts. */
const paths = [
  { path: /^kalvora\/(?<productId>[\w-]+)$/, name: 'ProductDetails' },
  { path: /^darvo\/(?<productId>[\w-]+)$/, name: 'ProductDetailsDarvo' },
  { path: /^market\/(?<adId>[\w-]+)$/, name: 'MarketProduct' },
] as const satisfies { path: RegExp; name: keyof typeof rootRoutes }[];

/** Where a link from outside leads, if anywhere: to the home tab, or to a page above the tabs. */
export function linkedRoute(link: string) {
  const prefix = prefixes.find((start) => link.startsWith(start));
  if (!prefix) return undefined;
  // Shared links come back with all kinds of additions.
  const [address = ''] = link.slice(prefix.length).split(/[?#]/);
  const path = address.replace(/\/$/, '');

  if (path === 'home') {
    const screen = currentAppType.get() === AppType.MARKET ? 'HomeDarvo' : 'Home';
    return { name: 'HomeStack', params: { screen } } as const;
  }

  for (const { path: pattern, name } of paths) {
    const match = pattern.exec(path);
    if (match) return { name, params: match.groups && { ...match.groups } };
  }
  return undefined;
}
