import type { Point } from '../platform/Map';

const METRES_PER_DEGREE = 111_320;

/** What of a road still lies ahead of a place, and how many metres that place lies beside it. */
export function roadAhead(road: Point[], place: Point) {
  // A degree of longitude is shorter than one of latitude.
  const shrink = Math.cos((place.latitude * Math.PI) / 180);
  let nearest = { beside: Infinity, points: road };

  road.slice(1).forEach((end, index) => {
    const start = road[index]!;
    const [x, y] = [(end.longitude - start.longitude) * shrink, end.latitude - start.latitude];
    const [toPlaceX, toPlaceY] = [
      (place.longitude - start.longitude) * shrink,
      place.latitude - start.latitude,
    ];
    const part = Math.min(1, Math.max(0, (toPlaceX * x + toPlaceY * y) / (x * x + y * y || 1)));
    const beside = Math.hypot(toPlaceX - part * x, toPlaceY - part * y) * METRES_PER_DEGREE;
    if (beside < nearest.beside) {
      nearest = { beside, points: [between(start, end, part), ...road.slice(index + 1)] };
    }
  });
  return nearest;
}

export const isSamePoint = (one: Point, other: Point) =>
  one.latitude === other.latitude && one.longitude === other.longitude;

/** A place on the straight way from one point to another: 0 is the start and 1 the end. */
export const between = (from: Point, to: Point, part: number): Point => ({
  latitude: from.latitude + (to.latitude - from.latitude) * part,
  longitude: from.longitude + (to.longitude - from.longitude) * part,
});
