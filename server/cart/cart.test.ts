/*
 * Tests how sent fields become a price or a refusal, and how carts behave over HTTP. The three
 * tables call readChoice, unitPrice and readQuantity directly, while the group at the end starts a
 * server for each test, so that no cart carries over. The fields are built by small helpers in the
 * shape that a form sends, with numbers as text, and each row changes only what it is about.
 */
import axios from 'axios';

import { findProduct } from '../catalogue/assortment';
import { meat } from '../meat/assortment';
import { startStandIn, type StandIn } from '../standIn';
import { readChoice, readQuantity, usualFields } from './choice';
import { unitPrice } from './price';

/** A section and what was chosen in it, as a form sends them. */
const option = (section: number, ...chosen: string[]) => ({
  attribute_id: String(section),
  value_id: chosen.length > 1 ? chosen : chosen[0],
});

/**
 * Part of every sheep below, because one without cutting is refused.
 */
const CUTTING = option(2, '200');
const PACKING = option(7, '700');
/**
 * The price of a sheep includes these parts, and leaving some out lowers it. Without any it is 90
 * less; with only 800 and 803 it is 15 + 30 = 45 less, so those two make up the other 45.
 */
const ALL_PARTS = option(8, '800', '801', '802', '803');

/**
 * The given attributes join cutting and packing. What is in more comes last and can replace a
 * field, such as the size; rows that need other cutting or packing replace the whole list after
 * the spread.
 */
const sheep = (attributes: object[], more = {}) => ({
  product_id: '1',
  sub_product_id: '10',
  attributes: [CUTTING, PACKING, ...attributes],
  ...more,
});
/**
 * Adds 220 to the first size: 1450 + 220 = 1670.
 */
const cooked = { restaurant_id: '8', cooking_id: '801' };

// The price is for one unit in the UAE. Sums are written out where that shows what each part adds,
// such as 30 and 5 for more persons and plates. A share for a charity leaves the price at 1450.
test.each([
  ['a product without options', { product_id: '42' }, 35],
  ['the first size', sheep([ALL_PARTS]), 1450],
  ['a larger size', sheep([ALL_PARTS], { sub_product_id: '12' }), 1790],
  [
    'a size where the product has no price',
    { ...sheep([ALL_PARTS]), product_id: '8', sub_product_id: '81' },
    740,
  ],
  ['parts left out', sheep([option(8, '800', '803')]), 1450 - 15 - 30],
  ['all parts left out', sheep([]), 1450 - 90],
  [
    'dearer cutting and packing',
    { ...sheep([]), attributes: [option(2, '205'), option(7, '702'), ALL_PARTS] },
    1477,
  ],
  [
    'extras with a price, and lists without',
    sheep([ALL_PARTS, option(14, '1401'), option(16, '1600', '1601'), option(17, '1700', '1702')]),
    1450 + 35 + 18 + 15,
  ],
  ['notes', sheep([ALL_PARTS, option(19, '250')]), 1450],
  ['cooking', sheep([ALL_PARTS], cooked), 1670],
  [
    'cooking for more',
    sheep([ALL_PARTS], { ...cooked, cooking_persons: '2', cooking_plates: '1' }),
    1670 + 30 + 5,
  ],
  [
    'a share for a charity',
    sheep([ALL_PARTS], { partial_donate: '0.33', partial_donate_shop_id: '10' }),
    1450,
  ],
])('the price with %s', (_what, fields, price) => {
  expect(unitPrice(readChoice(meat, fields), 'uae')).toBe(price);
});

// Each row breaks one rule and names the reason it has to meet. toThrow with a text looks for it
// in the message, so a TypeError from the odd values in the last row would fail the test.
test.each([
  [{}, 'This product does not exist'],
  [sheep([], { sub_product_id: '99' }), 'Please choose a size'],
  [{ ...sheep([]), attributes: [PACKING] }, 'Please choose: Cutting'],
  [{ ...sheep([]), attributes: 'all' }, 'Please choose: Cutting'],
  [sheep([option(8, '999')]), 'Please choose: Comes with'],
  [sheep([option(14, '1400', '1401')]), 'Please choose: Minced meat'],
  [
    { product_id: '4', attributes: [option(3, '300'), PACKING, option(20, ' ')] },
    'Please choose: Names of who shares it',
  ],
  [{ ...sheep([]), product_id: '9', sub_product_id: '90', shop_id: '3' }, 'Please choose a shop'],
  [sheep([], { restaurant_id: '8' }), 'Please choose how it is cooked'],
  [sheep([], { ...cooked, cooking_persons: '-3' }), 'This number is not possible'],
  [{ product_id: '42', ...cooked }, 'Please choose a restaurant'],
  [sheep([], { partial_donate: '5' }), 'This part cannot be donated'],
  [{ product_id: { toString: 'x' }, attributes: { a: null } }, 'This product does not exist'],
])('%j is refused', (fields, reason) => {
  expect(() => readChoice(meat, fields)).toThrow(reason);
});

// Product 13 takes 2.5 but neither 0.5 nor 1.3, so both a least quantity and a step are tested.
// Product 1 refuses a half, and words, infinity and a missing value are refused as well.
test.each([
  [13, '2.5', true],
  [13, '0.5', false],
  [13, '1.3', false],
  [1, '1.5', false],
  [1, 'many', false],
  [1, 'Infinity', false],
  [1, undefined, false],
])('of product %i a quantity of %s is sold: %s', (id, quantity, isSold) => {
  const product = findProduct(meat, id)!;
  // A function, because toThrow has to make the call itself to catch the error.
  const read = () => readQuantity(product, quantity);
  if (isSold) expect(read()).toBe(Number(quantity));
  else expect(read).toThrow('Please choose a quantity');
});

describe('a cart', () => {
  let standIn: StandIn;
  beforeEach(async () => void (standIn = await startStandIn()));
  afterEach(() => standIn.close());

  // Posts when there are fields and gets otherwise. The default customer is looked up at each
  // call, so it comes from the server of the running test.
  async function ask(path: string, fields?: object, customer = standIn.world.customers[0]!) {
    const { data } = await axios.request({
      url: `${standIn.url}/meat/uae/api/${path}`,
      method: fields ? 'POST' : 'GET',
      data: fields,
      headers: {
        authorization: `Bearer ${standIn.world.signIn(customer)}`,
        'content-type': 'application/x-www-form-urlencoded',
        lang: 'ar',
      },
      // Without this axios would throw on an error status, and the tests could not read the body
      // of a refusal.
      validateStatus: () => true,
    });
    return data;
  }

  test('holds what one shop sells to one customer, and adds it up', async () => {
    // The same choice added twice has to end in one line: the usual quantity of 1 and then 1.5
    // make 2.5, and 2.5 × 69 = 172.5.
    const shoulder = usualFields(meat, findProduct(meat, 10)!);
    await ask('cart/add', shoulder);
    await ask('cart/add', { ...shoulder, quantity: 1.5 });
    const { data: dates } = await ask('cart/add', { product_id: 42, quantity: 2 });
    // A gift and a thirty-minute order get carts of their own, so the three additions of product
    // 42 make three carts beside the butcher's.
    await ask('cart/add', { product_id: 42, quantity: 1, is_gift: 1 });
    await ask('cart/add', { product_id: 42, quantity: 1, is_thirty_min: 1 });

    const carts = async () => (await ask('cart')).data;
    const [butcher, ...others] = await carts();
    expect(butcher).toMatchObject({ department: { id: 10 }, shop: { id: 1 }, subtotal: 172.5 });
    expect(butcher.details).toMatchObject([
      { quantity: 2.5, price: 172.5, product: { price: 69 } },
    ]);
    expect(others.map((cart: typeof butcher) => cart.department.id)).toEqual([13, 168, 232]);
    expect((await ask('cart', undefined, { id: 2 })).data).toEqual([]);

    const tooFew = await ask('cart/edit', { cart_detail_id: dates.id, quantity: 0 });
    expect(tooFew).toMatchObject({ status: 422, msg: expect.stringContaining('من فضلك') });
    // Replaces the quantity and does not add to it: 3 × 35 = 105.
    await ask('cart/edit', { cart_detail_id: dates.id, quantity: 3 });
    expect((await carts())[1]).toMatchObject({ subtotal: 105, minimum_cart: 60 });
    expect((await ask('product/42?')).data.cart).toEqual({
      cart_details_id: dates.id,
      quantity: 3,
    });

    // The dates are the only line of their cart, so the cart goes with them. With the butcher's
    // emptied as well, two of the four are left.
    await ask('cart/delete', { cart_detail_id: dates.id });
    await ask('cart/empty', { cart_id: butcher.id });
    expect(await carts()).toHaveLength(2);
    expect(await ask('cart/delete', { cart_detail_id: dates.id })).toMatchObject({ status: 422 });
  });

  test('gets the products of an earlier order', async () => {
    await ask('user/repeat-order/add', { order_id: 70412 });
    const carts: { details: { product: { id: number }; price: number }[] }[] = (await ask('cart'))
      .data;
    // Takes the lines of all carts together, so the test does not depend on how the products are
    // spread over carts.
    const lines = carts.flatMap(({ details }) => details);
    expect(lines.map(({ product, price }) => [product.id, price])).toEqual([
      [10, 69],
      [13, 45],
    ]);
  });
});
