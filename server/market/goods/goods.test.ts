import { existsSync } from 'node:fs';

import { AppType } from '../../../src/core/AppType';
import { ApiClient, type Fields } from '../../../src/core/requests/ApiClient';
import type { StandIn } from '../../standIn';
import { startForApp } from '../../startForApp';

jest.spyOn(console, 'warn').mockImplementation();

const [UAE, OMAN] = [0, 1];

let standIn: StandIn;
// The tests count on an empty cart, so each gets a server that is closed after it. The country is
// set again as well, because one test moves to Oman.
beforeEach(async () => {
  standIn = await startForApp();
  ApiClient.changeURL(UAE, AppType.MARKET);
});
afterEach(() => standIn.close());

/**
 * Unwraps the answer down to its inner `data`, and gives undefined when there is no body.
 */
const read = async (path: string) => (await ApiClient.get(path)).data?.data as any;
/**
 * Stops one level earlier than `read`, so that `meta` stays within reach beside `data`.
 */
const send = async (path: string, fields: Fields = {}) =>
  (await ApiClient.post(path, fields)).data as any;
const idsOf = (list: { id: number }[]) => list.map(({ id }) => id);

/** A section and what was chosen in it. */
const option = (attribute_id: number, value_id: unknown) => ({ attribute_id, value_id });

/**
 * Answers to the two required sections of the saddle. The id of a value is that of its section
 * followed by its position in two digits: 12401 is the second value of section 124.
 */
const LEATHER = option(121, 12100);
const BACK = option(124, 12401);

const saddle = (attributes: object[], sub_product_id = 31011) => ({
  product_id: 3101,
  sub_product_id,
  attributes,
});

// Leather for 90 and a chest for 150 leave the price at 1450, while the seat and the extras are
// added: 1450 + 60 + 95 + 24.5 = 1629.5. The note '250' costs nothing, though it reads as a
// number.
test.each([
  ['a product by its id alone', { product_id: 3001 }, 52, {}],
  ['the first size, not the own price', { product_id: 3005, sub_product_id: 30051 }, 64, {}],
  ['a larger size', saddle([LEATHER, BACK], 31013), 1590, { Leather: ['Chestnut'] }],
  [
    'dearer leather and packing, whose prices are only shown',
    saddle([option(121, 12102), option(122, 12201), BACK]),
    1450,
    { Leather: ['Two colours'], Packing: ['Wooden chest'] },
  ],
  [
    'what is left out, for the same price',
    saddle([LEATHER, BACK, option(123, [12300, 12302])]),
    1450,
    { 'Comes with': ['Girth', 'Breastplate'] },
  ],
  [
    'lists with prices, and notes',
    saddle([LEATHER, BACK, option(125, 12500), option(127, [12700, 12701]), option(128, '250')]),
    1450 + 60 + 95 + 24.5,
    {
      Seat: ['Suede'],
      'To go with it': ['Saddle pad', 'Leather soap'],
      'Name on the plate': ['250'],
    },
  ],
])('the cart holds %s', async (_what, fields, price, chosen) => {
  // With two ordered, the price of the line and that of one piece cannot be mixed up: 3180 and
  // 1590 for the largest saddle.
  const { data: line } = await send('cart/add', { quantity: 2, is_gift: 0, ...fields });
  expect(line).toMatchObject({ quantity: 2, price: price * 2, product: { price } });

  // Compared loosely, as the rows name only the sections they are about; the back of the horse is
  // chosen too, but not listed.
  const [cart] = await read('cart');
  const [{ attributes }] = cart.details;
  expect(
    Object.fromEntries(attributes.map((entry: any) => [entry.attribute, entry.values])),
  ).toMatchObject(chosen);
});

// An empty list means that no line was added: shop 43 does not sell 3008, the saddle lacks its
// required back, and there is no product 42. When no shop is named, the product's own shop sells
// it.
test.each([
  [{ product_id: 3008 }, [41]],
  [{ product_id: 3008, shop_id: 44 }, [44]],
  [{ product_id: 3008, shop_id: 43 }, []],
  [saddle([LEATHER]), []],
  [{ product_id: 42 }, []],
])('%j is sold by the shops %j', async (fields, shops) => {
  await send('cart/add', { quantity: 1, ...fields });
  const lines = standIn.world.books['market/uae'].carts.flatMap((cart) => cart.lines);
  expect(lines.map(({ choice }) => choice.shop?.id)).toEqual(shops);
});

// A product with sizes is found by the price of its first size: 3005 costs 64, which lies within
// 64 to 70, and not its own 75. The lower end is part of the range.
test.each([
  [{ main_product_id: 101, order_by: 'price-asc' }, [3002, 3001]],
  [{ category_id: 2, sub_category_id: 2101, order_by: 'price-desc' }, [3501, 3511]],
  [{ category_id: 6, price_from: 200, order_by: 'price-asc' }, [3603, 3602]],
  [{ category_id: 4, price_to: 70, price_from: 64, q: 'camel feed' }, [3005]],
  [{ q: 'سرج القدرة' }, [3101]],
  [{ q: 'lamb' }, []],
])('products for %j', async (fields, found) => {
  expect(idsOf((await send('products', fields)).data)).toEqual(found);
});

test('general products come page by page, and can be searched', async () => {
  const first = await send('main_products?page=1', { category_id: 4 });
  // An empty search must narrow nothing, or the second page would not continue the first.
  const second = await send('main_products?page=2', { category_id: 4, q: '' });
  expect([first.meta.last_page, ...idsOf([...first.data, ...second.data])]).toEqual([
    2, 101, 102, 103, 104, 105,
  ]);
  expect(first.data[0]).toMatchObject({ category: { name: 'Feed' } });
  const { data: found } = await send('main_products?page=1', { category_id: 4, q: 'شعير' });
  expect(idsOf(found)).toEqual([102]);
});

test('a line in the cart shows on its product everywhere, and goes again', async () => {
  const { data: line } = await send('cart/add', { product_id: 3001, quantity: 1 });
  await send('cart/edit', { cart_detail_id: line.id, quantity: 3 });
  const cart = { cart_details_id: line.id, quantity: 3 };
  // Asks by three routes, the search, the shop and the product itself, as each of them has to tell
  // of the same line.
  const shown = async () => {
    const lists = [
      (await send('products', { q: 'alfalfa pellets' })).data,
      (await read('shop/41')).products,
      [await read('product/3001?')],
    ];
    return lists.map((list) => list.find(({ id }: { id: number }) => id === 3001).cart);
  };
  expect(await shown()).toEqual([cart, cart, cart]);
  await send('cart/delete', { cart_detail_id: line.id });
  expect(await shown()).toEqual([null, null, null]);
});

test('a shop answers all that it sells, each in one of its menus or in all', async () => {
  const { products, menus } = await read('shop/44');
  // The depot alone gives 200, so more than that shows that the named goods are there too.
  expect(products.length).toBeGreaterThan(200);
  // Goods that stand in every menu have no `menu_id`, which is why undefined is allowed.
  const menuIds = [undefined, ...idsOf(menus)];
  expect(products.filter((one: any) => !menuIds.includes(one.menu_id))).toEqual([]);
});

test('prices are in the money of the country', async () => {
  ApiClient.changeURL(OMAN, AppType.MARKET);
  const { data } = await send('cart/add', {
    quantity: 1,
    ...saddle([LEATHER, BACK, option(127, 12701)]),
  });
  // Prices in Oman are a tenth of those in the tables: 1450 becomes 145, and the soap for 24.5
  // becomes 2.45.
  expect(data.price).toBe(145 + 2.45);
  expect(await read('product/3001?')).toMatchObject({ price: 5.2, old_price: 6.5 });
});

test('every product opens, and every picture is there', async () => {
  const departments = await read('categories?type=products');
  const contents = await Promise.all(
    [2, ...idsOf(departments)].map((id) => read(`categories/${id}`)),
  );
  const products = contents.flatMap((content) => content.products);
  const shops = contents.flatMap((content) => content.shops);
  const pages = await Promise.all([
    ...products.map(({ id }) => read(`product/${id}?`)),
    ...shops.map(({ id }) => read(`shop/${id}`)),
  ]);
  expect(pages).not.toContain(undefined);
  // Searches the answers as text, so that a picture is found in whatever field it stands.
  const pictures = new Set(JSON.stringify([contents, pages]).match(/(?<=\/pictures\/)[^"]+/g));
  const missing = [...pictures].filter(
    (path) => !['server/pictures', 'src/assets/PNG'].some((at) => existsSync(`${at}/${path}`)),
  );
  expect(missing).toEqual([]);
});
