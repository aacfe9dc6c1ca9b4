/*
 * Checks where the wheel stops and how the pointer leans on the way.
 */
import { pointerTilt, sliceAngle, stopAngle } from './wheelRules';

test('five turns and a little bring the winner under the pointer', () => {
  expect(stopAngle(3, 8)).toBe(1670);

  for (let count = 1; count <= 36; count++) {
    for (let winner = 0; winner < count; winner++) {
      const turned = stopAngle(winner, count) % 360;
      // At 36 slices the 5 degrees beyond the middle are exactly half a slice, the most that
      // rounding still counts as the winner's.
      const underPointer = Math.round((360 - turned) / sliceAngle(count)) % count;
      expect([count, underPointer]).toEqual([count, winner]);
    }
  }
});

test.each([
  [0, 0],
  [22, 0],
  [23, -34],
  [34, -17],
  [45, 0],
  [383, -34],
])('at %s degrees the pointer over eight slices leans by %s', (angle, tilt) => {
  // Slices are 45 degrees wide, so an edge passes at 22.5: no tilt at 22, almost the full 35 at
  // 23.
  expect(pointerTilt(angle, 8)).toBeCloseTo(tilt, 0);
});
