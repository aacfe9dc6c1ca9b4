import { discountOf } from './discount';
import { timeText } from './OfferRibbon';

test.each([
  ['8', 7, 13],
  [3, 2, 33],
  [8, 8, 0],
  [7, 8, 0],
  [8, undefined, 0],
  [undefined, 8, 0],
  ['', '8', 0],
])('an old price of %s and a price of %s make %s per cent', (old_price, price, discount) => {
  expect(discountOf({ old_price, price })).toBe(discount);
});

test.each([
  [7509.9, '2:5:9'],
  [86400 + 3723, '25:2:3'],
  [0.4, '0:0:0'],
  [0, ''],
  [-5, ''],
  [NaN, ''],
])('%s seconds before the end an offer shows "%s"', (seconds, shown) => {
  expect(timeText(seconds * 1000)).toBe(shown);
});
