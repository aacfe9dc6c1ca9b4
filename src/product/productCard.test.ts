/*
 * Checks what a card makes of the server's data: the price it shows, the discount worked out from
 * it, the badge beside that and the countdown of an offer. The prices and badges pass through the
 * Product reader first.
 */
import { badgeOf, discountOf } from './discount';
import { countdownText } from './OfferRibbon';
import { Product } from './records';

// A first size without a usable price leaves the product's own price of 50 standing.
test.each([
  [{ price: 0 }, [620, '700']],
  [{ price: 999, old_price: 1200 }, [620, '700']],
  [{ price: 50, sub_product: [{ id: 1, price: '0.00' }] }, [50, undefined]],
  [{ price: '0.00', old_price: 0, sub_product: [] }, [undefined, undefined]],
])('the card of a product with %j shows the prices %j', (sent, prices) => {
  const sizes = [
    { id: 1, price: 620, old_price: '700' },
    { id: 2, price: 740 },
  ];
  const { price, old_price } = Product({ id: 8, sub_product: sizes, ...sent });
  expect([price, old_price]).toEqual(prices);
});

// From 8 to 7 is 12.5 per cent, rounded up to 13. A higher or missing price gives 0.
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

// A badge goes only if it has a per cent sign and the very number of the discount.
test.each([
  ['Handmade', 'Handmade'],
  ['-20%', ''],
  ['خصم ٢٠٪', ''],
  ['50% on the second one', '50% on the second one'],
  ['Sack of 20 kg', 'Sack of 20 kg'],
])('a badge "%s" beside 20 per cent off shows "%s"', (name, shown) => {
  const { price, old_price, badges } = Product({
    id: 8,
    price: 80,
    old_price: 100,
    badges: [{ name }],
  });
  expect(badgeOf({ price, old_price, badges })).toBe(shown);
});

// Hours run on past a day: 90123 seconds are 25:2:3.
test.each([
  [7509.9, '2:5:9'],
  [86400 + 3723, '25:2:3'],
  [0.4, '0:0:0'],
  [0, ''],
  [-5, ''],
  [NaN, ''],
])('%s seconds before the end an offer shows "%s"', (seconds, shown) => {
  expect(countdownText(seconds * 1000)).toBe(shown);
});
