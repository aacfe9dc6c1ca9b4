/*
 * Checks that numbers and ranges read as minutes, and that zero or null gives false.
 */
import { deliveryTime } from './deliveryTime';
import { Shop } from './records';

test.each([
  [25, '25 Minutes'],
  ['25-30', '25 - 30 Minutes'],
  [0, false],
  ['0', false],
  [null, false],
])('a delivery time of %j reads "%s"', (sent, shown) => {
  expect(deliveryTime(Shop({ id: 1, thirty_min_delivery_time: sent }))).toBe(shown);
});
