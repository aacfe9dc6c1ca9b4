import type { MapRegion, Point } from '../platform/Map';

const isWithin = (region: MapRegion, share: number, { latitude, longitude }: Point) =>
  Math.abs(latitude - region.latitude) <= (region.latitudeDelta * share) / 2 &&
  Math.abs(longitude - region.longitude) <= (region.longitudeDelta * share) / 2;

/**
 * What the map shows once the driver has moved. It goes with him, unless the customer has moved it: then
 * it waits until he would leave it, and stays where he can't be seen.
 */
export function followedRegion(shown: MapRegion, from: Point, to: Point): MapRegion {
  const isInMiddle = isWithin(shown, 0.2, from);
  const isLeaving = isWithin(shown, 1, from) && !isWithin(shown, 1, to);
  return isInMiddle || isLeaving ? { ...shown, ...to } : shown;
}
