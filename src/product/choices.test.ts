/*
 * Checks what a set of choices costs, which required ones are still missing and what goes to the
 * server for it. Two products are read with FullProduct, as if they had come from the server, and
 * choose lays a row's changes over firstChoices. Each row of the first table goes through the
 * price, the missing names and the request body together, so that the three can't drift apart. The
 * app type is shared state: the second group switches it to the market and back, because the rules
 * depend on the kind of server.
 */
import { AppType } from '../core/AppType';
import { setAppType } from '../core/section';
import {
  calculateTotalPrice,
  cartAddRequest,
  donationShares,
  firstChoices,
  missingChoices,
  type ProductChoices,
} from './choices';
import { FullProduct } from './fullProduct';

/**
 * The ids of the values are ten times that of the section, plus 0, 1 or 2, so a value tells its
 * section: 41 is the second value of section 4. Prices come both as text and as numbers, and the
 * third value has neither price nor discount, which counts as 0.
 */
const section = (id: number, section_name: string, more = {}) => ({
  id,
  name: `${section_name} ${id}`,
  section_name,
  values: [
    { id: id * 10, price: '5', discount: '2.5' },
    { id: id * 10 + 1, price: 10, discount: 4 },
    { id: id * 10 + 2 },
  ],
  ...more,
});
const required = { is_required: '1' };

/**
 * The price of 999 must not show up in any sum, since the first size costs 300. Sections 2 and 3
 * are both of the kind "without", to show that only the last one lowers the price.
 */
const sheep = FullProduct({
  id: 7,
  price: 999,
  department: { id: 2 },
  category: { id: 21 },
  sub_product: [
    { id: 1, price: '300' },
    { id: 2, price: 350.5 },
  ],
  attributes: [
    section(1, 'cutting', required),
    section(2, 'without'),
    section(3, 'without'),
    section(4, 'list-single'),
    section(5, 'list-multi-price'),
    section(6, 'textarea', { ...required, values: [] }),
    // Nothing can be chosen in these.
    section(7, 'paragraph', required),
    section(8, 'of a later version', required),
    section(9, 'list-multi', { ...required, values: [] }),
  ],
  quantity_settings: { min: '2', step: 0 },
});
/**
 * It has no sizes, so its own price counts, and no quantity settings, so the quantity starts at 1.
 */
const dates = FullProduct({
  id: 8,
  price: '35',
  available_shops: { section_name: 'Choose the shop', shops: [{ id: 4 }] },
});

/**
 * Takes the ids of the chosen values and finds their sections by dividing by ten: 50 gives section
 * 5. Two ids of one section would not add up, as the later entry replaces the earlier one.
 */
const choose = (product: FullProduct, choices: Partial<ProductChoices>, ...chosen: number[]) => {
  const first = firstChoices(product);
  const items = chosen.map((value) => {
    const { id, values } = product.attributes.find((one) => one.id === Math.floor(value / 10))!;
    return [id, values.filter((one) => one.id === value)];
  });
  // The order matters: chosen ids replace the parts kept at first, and the row's own choosenItems
  // replace both. They are spread once more inside, or a row with only a text would lose the parts
  // of the carcass.
  return {
    ...first,
    ...choices,
    choosenItems: {
      ...first.choosenItems,
      ...Object.fromEntries(items),
      ...choices.choosenItems,
    },
  };
};

/**
 * Comes to 100 for the package, 2 × 15 for the persons and 1 × 5 for the plate: 135.
 */
const cooking = {
  choosenResturant: { id: 30, person_price: '15', plate_price: 5 },
  resturantPackage: { id: 31, price: 100 },
  numberOfPresons: 2,
  numberOfPlates: 1,
};
/**
 * A price in words becomes NaN once it is multiplied, but it is not read while the number of
 * persons is 0.
 */
const cookingOnRequest = {
  ...cooking,
  choosenResturant: { ...cooking.choosenResturant, person_price: 'on request' },
};
const notes = { choosenItems: { 6: 'thin' } };
const [third] = donationShares;

const sentCutting = { attribute_id: 1, value_id: 11 };
/**
 * Every part is sent as long as none is left out, including those of section 2, which has no say
 * in the price.
 */
const sentParts = [
  { attribute_id: 2, value_id: [20, 21, 22] },
  { attribute_id: 3, value_id: [30, 31, 32] },
];
const sentNotes = { attribute_id: 6, value_id: 'thin' };

// These choices are built while the file loads, before the market is switched on, so they start
// from the parts that are kept.
test.each([
  {
    what: 'the first size with all its parts',
    product: sheep,
    choices: choose(sheep, {}),
    price: 300,
    missing: ['cutting 1', 'textarea 6'],
    body: { product_id: 7, department_id: 2, category_id: 21, sub_product_id: 1, quantity: 2 },
  },
  {
    what: 'all that is required, in another size',
    product: sheep,
    choices: choose(sheep, { weight: sheep.sub_product![1], ...notes }, 11),
    price: 360.5,
    missing: [],
    body: { sub_product_id: 2, attributes: [sentCutting, ...sentParts, sentNotes] },
  },
  {
    what: 'extras and parts left out, of which the last section counts',
    product: sheep,
    choices: choose(sheep, notes, 11, 20, 30, 41, 50),
    price: 300 + 10 - 4 + 5,
    missing: [],
    body: {
      attributes: [
        sentCutting,
        { attribute_id: 2, value_id: [20] },
        { attribute_id: 3, value_id: [30] },
        { attribute_id: 4, value_id: [41] },
        { attribute_id: 5, value_id: [50] },
        sentNotes,
      ],
    },
  },
  {
    what: 'what was chosen and taken back',
    product: sheep,
    choices: choose(sheep, { choosenItems: { 1: [], 3: [], 5: [], 6: ' ' } }),
    price: 300 - 2.5 - 4,
    missing: ['cutting 1', 'textarea 6'],
    body: { attributes: [sentParts[0]] },
  },
  {
    what: 'cooking',
    product: dates,
    choices: choose(dates, { shop: { id: 4 }, addResturant: true, resturantInfo: cooking }),
    price: 35 + 135,
    missing: [],
    body: {
      shop_id: 4,
      restaurant_id: 30,
      cooking_id: 31,
      cooking_persons: 2,
      cooking_plates: 1,
      sub_product_id: undefined,
    },
  },
  {
    what: 'cooking without a restaurant, and no shop',
    product: dates,
    choices: choose(dates, { addResturant: true }),
    price: 35,
    missing: ['Restaurant', 'Choose the shop'],
    body: { restaurant_id: null, quantity: 1 },
  },
  {
    what: 'cooking that was switched off again',
    product: dates,
    choices: choose(dates, { shop: { id: 4 }, resturantInfo: cooking }),
    price: 35,
    missing: [],
    body: { restaurant_id: null, cooking_id: null, cooking_persons: null, cooking_plates: null },
  },
  {
    what: 'cooking that costs nobody knows what, but only for more persons',
    product: dates,
    choices: choose(dates, {
      shop: { id: 4 },
      addResturant: true,
      resturantInfo: { ...cookingOnRequest, numberOfPresons: 0 },
    }),
    price: 35 + 105,
    missing: [],
    body: { cooking_persons: 0 },
  },
  {
    what: 'a price that is no number',
    product: dates,
    choices: choose(dates, {
      shop: { id: 4 },
      addResturant: true,
      resturantInfo: cookingOnRequest,
    }),
    price: NaN,
    missing: [],
    body: { cooking_persons: 2 },
  },
  {
    what: 'a share for a charity, as a gift',
    product: dates,
    choices: choose(dates, {
      shop: { id: 4 },
      partial_donate: third,
      charity: { id: 10 },
      isGift: true,
    }),
    price: 35,
    missing: [],
    body: { partial_donate: 0.33, partial_donate_shop_id: 10, shop_id: 4, is_gift: 1 },
  },
  {
    what: 'a charity whose share was taken back',
    product: dates,
    choices: choose(dates, { shop: { id: 4 }, charity: { id: 10 } }),
    price: 35,
    missing: [],
    body: { partial_donate: null, partial_donate_shop_id: 4, is_gift: 0 },
  },
] as const)('$what: price, what is missing and what is sent', (row) => {
  const { product, choices, price, missing, body } = row;
  // toBe compares with Object.is, so the row that expects NaN passes; with === it could not.
  expect(calculateTotalPrice(product, choices)).toBe(price);
  expect(missingChoices(product, choices).map(({ text }) => text)).toEqual(missing);
  // Only the fields named in the row are compared, but a list among them must match in full, so no
  // further attribute can slip in.
  expect(cartAddRequest(product, choices, false)).toMatchObject(body);
});

describe('in the market', () => {
  beforeAll(() => setAppType(AppType.MARKET));
  // The app type outlives the group, so it is put back for whatever runs after it.
  afterAll(() => setAppType(AppType.KALVA));

  // The rows hold ids and not finished choices: firstChoices has to run under the rules of the
  // market, where no part is chosen at the start.
  test.each([
    [[], { 6: 'thin' }, ['cutting 1'], []],
    // The price of a cut is only shown, and nothing is cheaper for what it lacks.
    [
      [11, 20, 41, 50],
      notes.choosenItems,
      [],
      [
        sentCutting,
        { attribute_id: 2, value_id: [20] },
        { attribute_id: 4, value_id: 41 },
        { attribute_id: 5, value_id: [50] },
      ],
    ],
  ])('%j is chosen: what is left out goes out, at no price', (chosen, texts, missing, sent) => {
    const choices = choose(sheep, { choosenItems: texts }, ...chosen);
    expect(missingChoices(sheep, choices).map(({ text }) => text)).toEqual(missing);
    // Only value 50 adds its 5. The 10 of the cut and the discounts of the parts 21 and 22 leave
    // the 300 as it is.
    expect(calculateTotalPrice(sheep, choices)).toBe(chosen.length ? 305 : 300);
    const body = cartAddRequest(sheep, choices);
    // Value 41 goes out as a bare id here, while the meat server gets it in a list.
    expect(body.attributes).toEqual([...sent, sentNotes]);
    expect(body.is_thirty_min).toBeUndefined();
  });

  // The same product without a shop lacks one under the rules of the meat server.
  test('a shop need not be chosen', () => {
    expect(missingChoices(dates, firstChoices(dates))).toEqual([]);
  });
});
