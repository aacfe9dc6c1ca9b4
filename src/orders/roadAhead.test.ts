/*
 * Puts a driver near a road with one corner and checks both results of roadAhead.
 */
import { roadAhead } from './roadAhead';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });
/** East, then north. */
const road = [at(24, 54), at(24, 54.1), at(24.1, 54.1)];

// 0.001 degrees of latitude are about 111 metres. At 24.05 north, 0.01 degrees of longitude shrink
// to about 1017. Past the end the road's last point comes twice.
test.each([
  ['on the first street', at(24.001, 54.05), [at(24, 54.05), road[1], road[2]], 111],
  ['beside the second', at(24.05, 54.11), [at(24.05, 54.1), road[2]], 1017],
  ['past the end', at(24.2, 54.1), [road[2], road[2]], 11132],
])('what lies ahead of a driver %s', (_where, place, points, beside) => {
  const ahead = roadAhead(road, place);
  // With -1 digits the distance may be off by less than 5 metres.
  expect(ahead.beside).toBeCloseTo(beside, -1);
  expect(ahead.points).toHaveLength(points.length);
  ahead.points.forEach((point, index) => {
    expect(point.latitude).toBeCloseTo(points[index]!.latitude, 6);
    expect(point.longitude).toBeCloseTo(points[index]!.longitude, 6);
  });
});
