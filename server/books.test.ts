/*
 * Checks through the app's own ApiClient that carts, favourites and orders stay in the section and
 * country where they were made. The test records what six other places show, buys and likes in one
 * place, then reads everything again and compares. ApiClient is shared and points to one place at
 * a time, so the order of the calls matters.
 */
import { AppType } from '../src/core/AppType';
import { ApiClient } from '../src/core/requests/ApiClient';
import type { StandIn } from './standIn';
import { startForApp } from './startForApp';

jest.spyOn(console, 'warn').mockImplementation();

let standIn: StandIn;
beforeAll(async () => void (standIn = await startForApp()));
afterAll(() => standIn.close());

/**
 * The numbers by which ApiClient.changeURL picks a country.
 */
const [UAE, OMAN, SAUDI, KUWAIT] = [0, 1, 2, 3];
const { KALVA, MINUTES, MARKET } = AppType;

const others: [country: number, section: AppType][] = [
  [UAE, KALVA],
  [SAUDI, KALVA],
  [KUWAIT, KALVA],
  [UAE, MARKET],
  [OMAN, MARKET],
  [SAUDI, MARKET],
];

/** All that the app shows the customer of carts, hearts and orders in a section of a country. */
async function shownIn(country: number, section: AppType) {
  ApiClient.changeURL(country, section);
  const read = async (path: string) => (await ApiClient.get(path)).data!.data as object;
  const { counts, repeat_orders } = (await read('home')) as Record<string, object>;
  return {
    cart: await read('cart'),
    liked: await read('user/favourites/products'),
    orders: await read('user/orders'),
    running: await read('home/thirty_min'),
    home: { counts, repeat_orders },
  };
}

const shownElsewhere = async () => {
  const shown = [];
  // One after the other and not with Promise.all, as each shownIn points the shared client
  // elsewhere.
  for (const [country, section] of others) shown.push(await shownIn(country, section));
  return shown;
};

test('what a customer buys and likes is known where it was, and to the 30 minutes there', async () => {
  const before = await shownElsewhere();
  // The last three places, those of MARKET, have to begin empty. The first three need not: the
  // meat book of the UAE begins with favourites.
  expect(before.slice(3)).toMatchObject(
    Array(3).fill({ cart: [], liked: [], orders: [], home: { counts: { cart: 0 } } }),
  );

  ApiClient.changeURL(OMAN, KALVA);
  const dates = { product_id: 42, quantity: 2 };
  await ApiClient.post('user/favourites/add/product', dates);
  await ApiClient.post('cart/add', { ...dates, is_thirty_min: 1 });
  const cart_id = standIn.world.books['meat/oman'].carts[0]!.id;
  await ApiClient.post('orders/create', { cart_id, delivery_point_id: 8, payment_method: 1 });
  // Added again after the order, so that there is a cart to show. toMatchObject wants arrays of
  // equal length, so exactly one cart may be left.
  await ApiClient.post('cart/add', dates);

  const shown = await shownIn(OMAN, KALVA);
  expect(shown).toMatchObject({
    cart: [{ details: [{ quantity: 2, product: { id: 42 } }] }],
    liked: [{ products: { id: 42 } }],
    orders: [{ details: [{ product: { id: 42 } }] }],
    running: { thirty_min: [{ details: [{ product: { id: 42 } }] }] },
    home: { counts: { cart: 1 } },
  });
  // MINUTES has to show the same as KALVA in this country, and the other places what they showed
  // before.
  expect(await shownIn(OMAN, MINUTES)).toEqual(shown);
  expect(await shownElsewhere()).toEqual(before);
});
