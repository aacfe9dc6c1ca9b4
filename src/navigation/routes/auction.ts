/*
 * Lists the auction section's single route, Home, shown without a header.
 */
import type { RouteTable } from './RouteTable';

export const auctionHomeRoutes = {
  Home: 'hidden',
} satisfies RouteTable;
