import { readChoice } from '../cart/choice';
import { deliveryMethods } from '../cart/deliveryMethods';
import { sourceOf } from '../cart/sampleCart';
import { meat } from '../meat/assortment';
import { applyCodes } from './promoCodes';
import { orderSums, type Shipment } from './sums';

/** So much of a product, in a cart with the first way of delivery. */
function shipment(product_id: number, quantity: number): Shipment {
  const choice = readChoice(meat, { product_id });
  const source = sourceOf(choice);
  const lines = [{ id: 1, choice, quantity }];
  return { cart: { id: product_id, source, lines }, method: deliveryMethods(source)[0] };
}

/** 35 each, delivered for 15. */
const dates = (quantity: number) => shipment(42, quantity);
/** 18 each, delivered for 15. */
const spices = () => shipment(50, 1);
const donation = () => shipment(6, 1);

const uae = { country: 'uae' } as const;

test.each([
  ['goods, delivery and tax', [dates(2)], [], uae, { tax: 4.25, total: 89.25, due: 89.25 }],
  ['a higher tax', [dates(2)], [], { country: 'saudi' }, { tax: 12.75, total: 97.75 }],
  ['parts of a coin', [dates(1.5)], [], uae, { tax: 3.38, total: 70.88 }],
  ['coins of a thousandth', [dates(1.5)], [], { country: 'oman' }, { tax: 3.375, total: 70.875 }],
  ['a tip, which is not taxed', [dates(2)], [], { ...uae, tip: 10 }, { tax: 4.25, total: 99.25 }],
  ['a donation, which is not taxed', [donation()], ['WELCOME50'], uae, { discount: 0, total: 60 }],
  ['a percentage off the goods', [dates(2)], ['kalvora10 '], uae, { discount: 7, total: 81.9 }],
  [
    'a code that is worth more than the cart',
    [dates(1)],
    ['WELCOME50'],
    uae,
    { subtotal: 35, discount: 35, delivery: 15, total: 15.75 },
  ],
  ['a code twice', [dates(2), spices()], ['KALVORA10', 'KALVORA10'], uae, { discount: 7 }],
  [
    'a code for each of two carts',
    [dates(2), spices()],
    ['KALVORA10', 'WELCOME50'],
    uae,
    { subtotal: 88, discount: 25, delivery: 30, total: 97.65 },
  ],
  [
    'points, then the balance',
    [dates(4)],
    [],
    { ...uae, points: 5000, balance: 50 },
    { total: 162.75, points: { used: 5000, discount: 100 }, balance: 50, due: 12.75 },
  ],
  [
    'points that cover everything',
    [dates(2)],
    [],
    { ...uae, points: 5000, balance: 50 },
    { points: { used: 4463, discount: 89.25 }, balance: 0, due: 0 },
  ],
  ['a balance that covers everything', [dates(2)], [], { ...uae, balance: 250 }, { due: 0 }],
  [
    'too few points',
    [dates(2)],
    [],
    { ...uae, points: 4999 },
    { points: { used: 0, discount: 0 } },
  ],
] satisfies [string, Shipment[], string[], Parameters<typeof orderSums>[1], object][])(
  'an order with %s',
  (_what, shipments, codes, means, sums) => {
    applyCodes(shipments, codes);
    expect(orderSums(shipments, means)).toMatchObject(sums);
  },
);
