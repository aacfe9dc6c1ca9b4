import type { RouteTable } from './RouteTable';

export const auctionHomeRoutes = {
  Home: 'hidden',
} as const satisfies RouteTable;
