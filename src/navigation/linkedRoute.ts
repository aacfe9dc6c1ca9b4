import { AppConstants } from '../core/AppConstants';

const prefixes = ['kalvora://', AppConstants.KALVORA_SHARE_URL];

/** Named groups become the parameters of the route, as texts. */
const paths = [
  { path: /^home$/, name: 'Home' },
  { path: /^kalvora\/(?<productId>[\w-]+)$/, name: 'ProductDetails' },
  { path: /^darvo\/(?<productId>[\w-]+)$/, name: 'ProductDetailsDarvo' },
  { path: /^market\/(?<adId>[\w-]+)$/, name: 'MarketProduct' },
] as const;

/** The root route that a link from outside leads to, if any. */
export function linkedRoute(link: string) {
  const prefix = prefixes.find((start) => link.startsWith(start));
  if (!prefix) return undefined;
  // Shared links come back with all kinds of additions.
  const [path = ''] = link.slice(prefix.length).split(/[?#]/);

  for (const { path: pattern, name } of paths) {
    const match = pattern.exec(path.replace(/\/$/, ''));
    if (match) return { name, params: match.groups && { ...match.groups } };
  }
  return undefined;
}
