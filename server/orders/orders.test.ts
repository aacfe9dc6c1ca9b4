import axios from 'axios';

import type { Book } from '../books';
import { roadBetween } from '../maps/route';
import { distance, toMap } from '../maps/tile';
import type { Point } from '../places';
import { startStandIn, type StandIn } from '../standIn';
import { sampleOrder } from './sampleOrders';

let standIn: StandIn;
let book: Book;
let headers: Record<string, string>;
beforeEach(async () => {
  // Requests over the network need the real nextTick and setImmediate. The fake clock also runs on
  // with real time, so checks that depend on it need some slack.
  jest.useFakeTimers({
    now: new Date('2027-01-04T08:00:00'),
    doNotFake: ['nextTick', 'setImmediate'],
    advanceTimers: true,
  });
  standIn = await startStandIn();
  book = standIn.world.books['meat/uae'];
  headers = { authorization: `Bearer ${standIn.world.signIn(standIn.world.customers[0]!)}` };
});
afterEach(() => {
  jest.useRealTimers();
  return standIn.close();
});

/**
 * With fields it is a POST, without them a GET. Only the body comes back, so a status that a test
 * reads is the one written in the body.
 */
async function ask(path: string, fields?: Record<string, unknown>, server = 'meat/uae') {
  const { data } = await axios.request({
    url: `${standIn.url}/${server}/api/${path}`,
    method: fields ? 'POST' : 'GET',
    data: fields,
    headers,
    // Without this axios would throw on refusals, and the tests want to read them.
    validateStatus: () => true,
  });
  return data;
}

/**
 * Sets the clock alone; timers that fall due in between don't run.
 */
const later = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);
const idsOf = (list: { id: number }[]) => list.map(({ id }) => id);
const checksOf = ({ status }: { status: { id: number; checked: number }[] }) =>
  status.map(({ id, checked }) => `${id}${checked ? '+' : '-'}`).join(' ');

const delivery = {
  shipping_method_id: 1,
  date: '2027-01-05',
  time_from: '10:00 AM',
  time_to: '12:00 PM',
};

/** Orders two of each product. */
async function place(products: number[], fields: object = {}, chosen: object = delivery) {
  for (const product_id of products) await ask('cart/add', { product_id, quantity: 2 });
  // The server decides how many carts the products make, so they are read from the book, and each
  // gets the same delivery.
  const collection = book.carts.map(({ id }) => ({ cart_id: id, ...chosen }));
  const body = { collection, address_id: 1, payment_method: 1, ...fields };
  const { data, msg } = await ask('orders/collection/create', body);
  expect(msg).toBe('');
  return data.id as number;
}

test('the list has each order once, and what was ordered together stays together', async () => {
  // These two products end up in two carts, which makes one order of two parts.
  const id = await place([42, 50], { driver_tips: 7.55, use_wallet: 1, promocode: ['KALVORA10'] });
  const first = await ask('user/orders');
  const second = await ask('user/orders?page=2');
  expect(first.meta.last_page).toBe(2);
  const shown = idsOf([...first.data, ...second.data]);
  expect(shown).toEqual(idsOf(book.orders));
  expect(shown.slice(0, 3)).toEqual([id, 70597, 70412]);

  const [collection] = first.data;
  expect(collection).toMatchObject({ type: 'collection', id, orders: [{}, {}] });
  const totals = collection.orders.map(({ total }: { total: number }) => total);
  // Each part shows its rounded share, and the shares must add up to the whole again, tip
  // included.
  expect(totals[0] + totals[1]).toBeCloseTo(book.orders[0]!.sums.total, 5);

  // Either can be opened and ordered again.
  const part = collection.orders[1];
  expect(await ask(`user/orders/${part.id}`)).toMatchObject({ data: part });
  expect((await ask(`user/orders/${id}`)).data.details).toHaveLength(2);
  await ask('user/repeat-order/add', { order_id: part.id });
  expect(book.carts).toHaveLength(1);
  await ask('user/repeat-order/add', { order_id: id });
  // The cart of the repeated part is already there, so the whole order adds only one more.
  expect(book.carts).toHaveLength(2);
});

test('an order is current until it has arrived, and a booking until its day has passed', async () => {
  const from = { server: 'market/uae' } as const;
  // Order 1 is a visit booked for the day it was placed. Order 2 has two carts that go to an
  // address. Order 3 is 50 hours old, and samples of a day or more count as delivered.
  standIn.world.books['market/uae'].orders = [
    sampleOrder(1, 60, [[3506]], {}, from),
    sampleOrder(2, 60, [[3001], [3101]], { address: book.orders[0]!.address }, from),
    sampleOrder(3, 3000, [[3001]], {}, from),
  ];
  const listed = async (status: string) =>
    (await ask(`user/orders?page=1&status=${status}`, undefined, from.server)).data;
  const unpaid = { payment_method: 1, payment_status: 0 };
  expect(await listed('current')).toMatchObject([
    {
      id: 1,
      ...unpaid,
      status: [{ status: 'Booked' }, { status: 'Finished' }],
      shipping_method: { name: 'At the clinic' },
      delivery: 0,
    },
    { id: 2, orders: [unpaid, { ...unpaid, delivery: 15 }] },
  ]);
  expect(await listed('previous')).toMatchObject([{ id: 3, payment_status: 1 }]);

  // The day of the visit is over now. Nobody has opened or tracked order 2, so its drivers haven't
  // moved and it stays current.
  later(24 * 3600);
  expect(idsOf(await listed('current'))).toEqual([2]);
  expect(idsOf(await listed('previous'))).toEqual([1, 3]);
});

test('nobody sees the orders of others', async () => {
  book.orders[0]!.customer = 2;
  const { id } = book.orders[0]!;
  expect((await ask(`user/orders/${id}`)).status).toBe(422);
  expect((await ask('user/track-order', { order_id: id })).status).toBe(422);
  expect(idsOf((await ask('user/orders')).data)).not.toContain(id);
  headers = {};
  expect((await ask('user/orders')).status).toBe(401);
});

test('a driver sets out soon, gets on while somebody looks, and arrives', async () => {
  const order_id = await place([42]);
  const order = async () => (await ask(`user/orders/${order_id}`)).data;
  const position = async () => (await ask('user/track-order', { order_id })).data;
  expect(checksOf(await order())).toBe('1+ 2- 3-');
  expect(await position()).toEqual({ lat: null, lng: null });

  // Preparation takes 30 seconds, so one more puts the driver on the road.
  later(31);
  const start = await position();
  expect(checksOf(await order())).toBe('1+ 2+ 3-');
  expect((await order()).driver).toMatchObject({ mobile: expect.stringMatching(/^\+97150\d{7}$/) });
  // However long nobody looked, the next look counts for 15 seconds at most, out of the 180 that
  // the drive takes.
  later(3600);
  await position();
  expect(checksOf(await order())).toBe('1+ 2+ 3-');

  const door = { lat: 24.4202, lng: 54.579 };
  const whole = roadBetween(start, door)!;
  const seen: Point[] = [];
  // About 165 seconds are left, which makes 33 looks of 5 seconds. Real time between requests
  // counts too, hence the bounds below instead of an exact number. The limit of 40 ends the loop
  // if he never arrives.
  for (let looks = 0; looks < 40 && checksOf(await order()) !== '1+ 2+ 3+'; looks++) {
    later(5);
    seen.push(await position());
  }
  expect(seen.length).toBeGreaterThan(30);
  expect(seen.length).toBeLessThan(38);
  expect(seen.at(-1)).toEqual(door);

  // What lies ahead of him is always the rest of the same road.
  const lengthOf = (road: typeof whole) =>
    road.slice(1).reduce((sum, spot, index) => sum + distance(road[index]!, spot), 0);
  const ahead = seen.map((at) => lengthOf(roadBetween(at, door)!));
  ahead.forEach((length, index) => {
    const before = index ? ahead[index - 1]! : lengthOf(whole);
    // The straight way between two looks can't be longer than the road driven, so the road ahead
    // must shrink by at least this much, less a slack of 3.
    const step = index ? distance(toMap(seen[index - 1]!), toMap(seen[index]!)) : 0;
    expect(before - length).toBeGreaterThan(step - 3);
  });
});

// Neither order has an address, so there is no door and the clock alone moves them on: 31 seconds
// end the preparation, and 180 more end the order.
test.each([
  ['a donation', [6], { address_id: undefined }, {}],
  ['what is picked up', [42], { address_id: undefined, delivery_point_id: 2 }, delivery],
])('%s ends without a driver', async (_what, products, fields, chosen) => {
  const id = await place(products, fields, chosen);
  later(31);
  const { data } = await ask(`user/orders/${id}`);
  expect([checksOf(data), data.driver]).toEqual(['1+ 2+ 3-', undefined]);
  later(180);
  expect(checksOf((await ask(`user/orders/${id}`)).data)).toBe('1+ 2+ 3+');
});

test('an order that waits for payment says so and stays', async () => {
  const id = await place([42], { payment_method: 2 });
  later(3600);
  const { data } = await ask(`user/orders/${id}`);
  expect(checksOf(data)).toBe('4+ 1- 2- 3-');
  expect(data.status[0].status).toBe('Waiting for payment');
});

test('there is no receipt of what is unknown here or not paid', async () => {
  // The third newest, 70288, is in the book, so its 404 comes from the missing payment and not
  // from a failed search.
  book.orders[2]!.state = 'unpaid';
  standIn.next('receipt/1', {}, { status: 503 });
  const open = (id: unknown, server = 'meat/uae') =>
    axios.get(`${standIn.url}/${server}/receipt/${id}`, { validateStatus: () => true });
  for (const id of [70288, 1, 'x']) expect((await open(id)).status).toBe(404);
  // This order exists, but in the book of the other server.
  expect((await open(70412, 'market/uae')).status).toBe(404);
  expect((await open(1)).status).toBe(503);
});
