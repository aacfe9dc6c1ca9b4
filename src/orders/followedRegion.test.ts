/*
 * Moves a driver along one street, on a map centred on 54, and checks where its middle ends up.
 */
import { followedRegion } from './followedRegion';

/** Places along one street. */
const at = (longitude: number) => ({ latitude: 24, longitude });
const shown = { ...at(54), latitudeDelta: 1, longitudeDelta: 1 };

// The map reaches from 53.5 to 54.5 and its middle fifth from 53.9 to 54.1.
test.each([
  ['in the middle', 54, 54.05, 54.05],
  ['beside the middle', 54.3, 54.35, 54],
  ['on his way out of the map', 54.45, 54.55, 54.55],
  ['far from the map', 56, 56.05, 54],
])('a driver %s', (_where, from, to, middle) => {
  expect(followedRegion(shown, at(from), at(to))).toEqual({ ...shown, longitude: middle });
});
