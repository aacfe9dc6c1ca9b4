/*
 * Checks the market's side of the checkout with a server started for each test. Goods go into
 * carts through the app's client, orders through createOrder, and other requests through send,
 * which shows refused answers as well. The tests follow the delivery times as sent and as stored,
 * orders made of several carts, goods that nobody delivers, and the sums from the summary to the
 * payment page.
 */
import axios from 'axios';

import { createOrder } from '../../src/checkout/checkoutRequests';
import { AppType } from '../../src/core/AppType';
import { ApiClient, type Fields } from '../../src/core/requests/ApiClient';
import type { Book } from '../books';
import { usualFields } from '../cart/choice';
import { findProduct } from '../catalogue/assortment';
import { assortments } from '../catalogue/assortments';
import type { GoodsId } from '../market/goods/products';
import type { StandIn } from '../standIn';
import { startForApp } from '../startForApp';

jest.spyOn(console, 'warn').mockImplementation();

let standIn: StandIn;
let book: Book;
beforeEach(async () => {
  // nextTick and setImmediate stay real, because the requests between the test and its server in
  // the same process need them to move on.
  jest.useFakeTimers({
    // A Monday.
    now: new Date('2027-01-04T12:30:00'),
    doNotFake: ['nextTick', 'setImmediate'],
    advanceTimers: true,
  });
  standIn = await startForApp();
  // Turns the client to the market, so what it orders ends up in the market's book fetched next.
  ApiClient.changeURL(0, AppType.MARKET);
  book = standIn.world.books['market/uae'];
});
afterEach(() => {
  // The real timers return before the server closes, so that closing doesn't wait on faked ones.
  jest.useRealTimers();
  return standIn.close();
});

const FEED = 3001;
const SADDLE_PAD = 3104;
const WOODEN_HORSE = 3601;
const RIDING_LESSON = 3604;
const EXAMINATION = 3502;
const CONSULTATION = 3507;
const DENTIST = 3513;

/** Puts one of each into the cart, and tells the ids of the customer's carts. */
async function fill(...products: GoodsId[]) {
  const goods = assortments['market/uae'];
  // The goods are added one after the other, as the tests match the ids to the goods by position.
  // That works only while each of them opens its own cart.
  for (const id of products) {
    await ApiClient.post('cart/add', usualFields(goods, findProduct(goods, id)!));
  }
  return book.carts.map(({ id }) => id);
}

async function send(path: string, fields: Fields) {
  const { data, error } = await ApiClient.post(path, fields);
  // A refused request has its body in the error, so a test can read the status and message either
  // way. Without any response this is undefined.
  return (data ?? error?.response?.data) as { status: number; data: any; msg: string };
}

const placed = { address_id: 1, payment_method: 1 };

/**
 * The market sends times by the 24-hour clock, and the order keeps them by the 12-hour one: 14:00
 * becomes 2:00 PM.
 */
const noon = { shipping_method_id: 1, time_from: '12:00', time_to: '14:00' };
const tomorrow = { ...noon, date: '2027-01-05' };
const atClinic = { shipping_method_id: 11, time_from: '10:00', time_to: '11:00' };
/**
 * Midnight as the end is sent as 0:00 or 00:00, and both are kept as 12:00 AM.
 */
const atNight = { shipping_method_id: 13, time_from: '22:00', time_to: '0:00' };

// What is sent decides how the day is kept, not the field it comes in: a date in day is stored as
// date, and the number 4 in date is stored as day.
test.each([
  [FEED, tomorrow, { date: '2027-01-05', from: '12:00 PM', to: '2:00 PM' }],
  [
    FEED,
    { ...tomorrow, shipping_method_id: 2, time_from: '09:00', time_to: '12:00' },
    { date: '2027-01-05', from: '9:00 AM', to: '12:00 PM' },
  ],
  [
    EXAMINATION,
    { ...atClinic, day: '2027-01-06' },
    { date: '2027-01-06', from: '10:00 AM', to: '11:00 AM' },
  ],
  [DENTIST, { ...atNight, day: 4 }, { day: 4, from: '10:00 PM', to: '12:00 AM' }],
  [DENTIST, { ...atNight, date: 4, time_to: '00:00' }, { day: 4, to: '12:00 AM' }],
] satisfies [GoodsId, Fields, object][])(
  'product %i is ordered with %j',
  async (product, delivery, kept) => {
    const [cart_id] = await fill(product);
    expect(await createOrder({ cart_id, ...placed, ...delivery })).toMatchObject({ order: {} });
    expect(book.orders[0]!.shipments).toMatchObject([{ delivery: kept }]);
  },
);

test('several carts name their days as dates, and the first one twice', async () => {
  const [dentist, examination] = await fill(DENTIST, EXAMINATION);
  const collection = [
    { cart_id: dentist, ...atNight, date: 2 },
    { cart_id: examination, ...atClinic, date: '2027-01-06' },
  ];
  // The day beside the collection repeats that of the first cart. The second must keep its own
  // date and not take over the 2.
  expect(await createOrder({ collection, day: 2, ...placed })).toMatchObject({ order: {} });
  const kept = [{ delivery: { day: 2 } }, { delivery: { date: '2027-01-06' } }];
  expect(book.orders[0]!.shipments).toMatchObject(kept);
});

// At 12:30 the time from 12:00 on the same day has already begun, and 8 January is a Friday. The
// other rows use a method that the product doesn't have, or leave out the method, the day or the
// times.
test.each([
  [FEED, { ...noon, date: '2027-01-04' }, 'This delivery time is no longer free'],
  [EXAMINATION, { ...atClinic, day: '2027-01-08' }, 'This delivery time is no longer free'],
  [EXAMINATION, { ...noon, day: '2027-01-06' }, 'This way of delivery is not offered'],
  [EXAMINATION, { ...atClinic, shipping_method_id: undefined, day: '2027-01-06' }, 'Please select'],
  [EXAMINATION, atClinic, 'Please select delivery date and time'],
  [DENTIST, { shipping_method_id: 13, day: 1 }, 'Please select delivery date and time'],
] satisfies [GoodsId, Fields, string][])(
  'product %i can not be ordered with %j',
  async (product, delivery, reason) => {
    const [cart_id] = await fill(product);
    const { refusal } = await createOrder({ cart_id, ...placed, ...delivery });
    expect(refusal).toContain(reason);
  },
);

test('what nobody delivers has a cart of its own, and needs no place and time', async () => {
  // The horse and the lesson come from the same shop, yet they get two carts, since only the horse
  // is delivered.
  const [horse, lesson, consultation] = await fill(WOODEN_HORSE, RIDING_LESSON, CONSULTATION);
  const carts = (await ApiClient.get('cart')).data!.data as object[];
  expect(carts).toMatchObject([
    { shop: { id: 45 }, checkout_directly: 0 },
    { shop: { id: 45 }, checkout_directly: 1 },
    { shop: { id: 46 }, checkout_directly: 1 },
  ]);
  // Neither an address nor a time is sent, and the order goes through.
  const alone = await createOrder({ cart_id: consultation, payment_method: 1 });
  expect(alone).toMatchObject({ order: { total: 84 } });

  // One choice was made for both.
  const collection = [horse, lesson].map((cart_id) => ({ cart_id, ...tomorrow }));
  // The horse still needs an address. The refusal leaves both carts in place, so the same
  // collection can be sent again with one.
  expect((await createOrder({ collection, payment_method: 1 })).refusal).toContain('address');
  await createOrder({ collection, ...placed });
  // A driver has set out, with one of them.
  jest.setSystemTime(Date.now() + 31_000);
  const { data } = (await ApiClient.get('user/orders')).data!;
  // The order comes back as one group with an entry for each of its carts.
  const [{ orders }] = data as [{ orders: { driver?: object }[] }];
  // The lesson was sent with the same delivery fields as the horse and must still have no driver.
  expect(orders.map(({ driver }) => !!driver)).toEqual([true, false]);
});

test('the summary tells of a code what other servers are asked for', async () => {
  const carts = await fill(FEED, SADDLE_PAD);
  const [cart_id] = carts;
  // These two paths don't exist in the market, so the summary has to tell about the code and the
  // payments itself.
  for (const path of ['check/promocode', 'checkout/settings/payment']) {
    expect(await send(path, { cart_id, promocode: 'KALVORA10' })).toMatchObject({ status: 404 });
  }
  const { data: known } = await send('checkout', { cart_id, promocode: 'kalvora10' });
  expect(known).toMatchObject({
    id: cart_id,
    details: [{ product: { id: FEED } }],
    cards: [{ id: 1 }, { id: 2 }],
    promocode: { exists: 1, code: 'KALVORA10' },
  });
  const { data: unknown } = await send('checkout', { cart_id, promocode: 'GRILL15' });
  // A code that doesn't fit leaves the summary standing, with no discount and exists: 0.
  expect(unknown).toMatchObject({ discount: 0, promocode: { exists: 0, code: 'GRILL15' } });

  const { data: both } = await send('checkout/multi', { cart_id: carts, promocode: ['WELCOME50'] });
  expect(both.carts).toMatchObject([
    { id: carts[0], promocode: { exists: 1 }, cards: [{ id: 1 }, { id: 2 }] },
    { id: carts[1], details: [{ product: { id: SADDLE_PAD } }] },
  ]);
  // The only code went to the first cart. None is left over, so the second has nothing to report,
  // not even exists: 0.
  expect(both.carts[1].promocode).toBeUndefined();
});

test('an order with all that can be chosen costs what the summary said', async () => {
  // The test browser lacks fetch.
  global.fetch = async () => ({ arrayBuffer: async () => Buffer.from('hello') }) as never;
  // An address made for the recipient of a gift. The order below uses its id and must keep the
  // name with it.
  const { data: recipient } = await send('user/address/add', {
    emirate_id: 2,
    is_gift: true,
    receiver_name: 'Mona',
  });
  const carts = await fill(WOODEN_HORSE, SADDLE_PAD, RIDING_LESSON);
  // The summary and the order both get these, so that their sums can be compared. Points and
  // balance are named differently in the two requests and are therefore written out in each.
  const shared = { promocode: ['KALVORA10', 'WELCOME50'], driver_tips: 7.55 };
  // The methods follow the order of the carts; the 0 belongs to the lesson, which has none.
  const { data: summary } = await send('checkout/multi', {
    cart_id: carts,
    shipping_method_id: [1, 2, 0],
    redeem_points: 1,
    use_balance: 1,
    ...shared,
  });
  // 405 + 40 - 66 makes 379, and 5 % of that is the tax of 18.95. With the tip of 7.55 the total
  // is 405.5. The points pay 100 and the balance all of its 250, which leaves 55.5 to collect.
  expect(summary).toMatchObject({
    subtotal: 405,
    delivery: 40,
    discount: 66,
    tax: 18.95,
    total: 405.5,
    points: { used: 5000, discount: 100 },
    used_balance: 250,
    collect: 55.5,
  });

  const [horse, pad, lesson] = carts;
  const { order } = await createOrder({
    collection: [
      { cart_id: horse, ...tomorrow },
      { cart_id: pad, ...tomorrow, shipping_method_id: 2, time_to: '15:00' },
      { cart_id: lesson },
    ],
    address_id: recipient.id,
    payment_method: 2,
    card_id: 2,
    use_points: 1,
    use_wallet: 1,
    ...shared,
    gift_sticker: { receive_name: 'Mona', show_owner_image: 1 },
    picture: { path: 'data:image/png;base64,aGVsbG8=', mime: 'image/png', name: 'horse.png' },
  });
  expect(standIn.requests.at(-1)!.encoding).toBe('multipart/form-data');
  // The order answers with what is still due, so it is compared with collect and not with the
  // total.
  expect(order!.total).toBe(summary.collect);
  expect(book).toMatchObject({
    carts: [],
    orders: [
      {
        sums: { total: summary.total, due: summary.collect },
        address: { receiver_name: 'Mona' },
        payment: { method: 2, card: 2 },
        giftCard: { receive_name: 'Mona', image: 'data:image/png;base64,aGVsbG8=' },
      },
    ],
  });

  const payment = await axios.get(`${standIn.url}/market/uae/payment?order_id=${order!.id}`);
  // The payment page asks for the rest of 55.50, not for the full 405.50.
  expect(payment.data).toContain('55.50 AED');

  // What was spent here is gone in the meat section too.
  ApiClient.changeURL(0, AppType.KALVA);
  const { data: profile } = await ApiClient.get('user/profile');
  // Carts and orders are kept in a book for each section, but points and balance belong to the
  // customer.
  expect(profile!.data).toMatchObject({ points: 0, balance: 0 });
});
