import axios from 'axios';

import { isOnLand } from '../maps/coast';
import { toMap } from '../maps/tile';
import { emirates, findPlace } from '../places';
import { startStandIn, type StandIn } from '../standIn';
import { pointsIn } from './deliveryPoints';
import { deliverySettings } from './deliveryRules';
import type { Source } from './sampleCart';

/**
 * Shop 1 has no methods of its own, so this source gets the three usual ones.
 */
const butcher: Source = { department: 10, shop: 1 };
const sacrifice: Source = { department: 2, shop: 2 };
const feed: Source = { department: 4, shop: 41, isMarket: true };

/**
 * Market records carry no "available" key, so this gives an empty list for a market source such as
 * feed.
 */
const freeTimes = (source: Source, fields: object) =>
  deliverySettings(source, { ...fields })
    .delivery_times.filter(({ available }) => available)
    .map(({ from }) => from);

describe('on a Monday afternoon', () => {
  beforeAll(() => void jest.useFakeTimers({ now: new Date('2027-01-04T13:30:00') }));
  afterAll(() => void jest.useRealTimers());

  // The butcher's range covers 14 days from today, less the Fridays 8 and 15 January. Feasts start
  // tomorrow and keep Tuesdays and Saturdays. Department 2 on the market is no sacrifice, so shop
  // 46 gets a range; shop 47 counts days but has no slaughter days.
  test.each([
    [
      butcher,
      {
        date_style: 'range',
        date_from: '2027-01-04',
        date_to: '2027-01-17',
        not_available_dates: ['2027-01-08', '2027-01-15'],
        shipping_methods: [{ price: 15 }, { price: 25 }, { price: 20 }],
      },
    ],
    [
      sacrifice,
      {
        date_style: 'days',
        available_days: [1, 2, 3, 4],
        available_slaughter_days: [1, 2, 3],
        shipping_methods: [{ price: 0 }, { price: 25 }],
      },
    ],
    [
      { department: 157, shop: 13 },
      {
        date_style: 'dates',
        available_days: ['2027-01-05', '2027-01-09', '2027-01-12', '2027-01-16'],
      },
    ],
    [
      { department: 2, shop: 46, isMarket: true },
      { date_style: 'range', shipping_methods: [{ price: 0 }, { price: 60 }] },
    ],
    [
      { department: 2, shop: 47, isMarket: true },
      { date_style: 'days', available_days: [1, 2, 3, 4], available_slaughter_days: [] },
    ],
    [
      { department: 232, shop: 1 },
      { shipping_methods: [], delivery_times: [] },
    ],
  ] satisfies [Source, object][])('%j is delivered by its own rules', (source, settings) => {
    // toMatchObject lets a row name only the settings that matter, but arrays must agree in
    // length, so an empty list proves that nothing is offered.
    expect(deliverySettings(source, {})).toMatchObject(settings);
  });

  // A slot is taken where day plus index divides by 4. On the 4th that takes 10:00 AM and 6:00 PM
  // of the standard slots, and 12:00 PM has begun. Evening delivery loses only 6:00 PM, cooled
  // delivery on the 9th its fourth slot, and the third day of a sacrifice two of six.
  test.each([
    ['today, where some have begun', butcher, {}, ['2:00 PM', '4:00 PM', '8:00 PM']],
    ['another way', butcher, { shipping_method_id: '3' }, ['7:00 PM', '8:00 PM', '9:00 PM']],
    ['another date', butcher, { date: '2027-01-09', shipping_method_id: '2' }, 3],
    ['the day before the weekend', butcher, { date: '2027-01-07' }, 0],
    ['a day of rest', butcher, { date: '2027-01-08' }, 0],
    ['yesterday', butcher, { date: '2027-01-03' }, 0],
    ['no date at all', butcher, { date: ['x'], day: 'soon' }, 0],
    ['the third day', sacrifice, { day: '3' }, 4],
    ['a day after the last', sacrifice, { day: '5' }, 0],
  ])('free times: %s', (_what, source, fields, free) => {
    const times = freeTimes(source, fields);
    // A number in the table is a count of free slots, a list their exact starts.
    expect(typeof free === 'number' ? times.length : times).toEqual(free);
  });

  // At 13:30 the 12:00 PM slot is still listed. On Thursday the 7th the market isn't booked up and
  // loses only the slots at index 1 and 5; Friday is not among the days, so all its slots count as
  // taken.
  test.each([
    [{}, ['12:00 PM', '2:00 PM', '4:00 PM', '8:00 PM']],
    [{ date: '2027-01-07' }, ['10:00 AM', '2:00 PM', '4:00 PM', '6:00 PM']],
    [{ date: '2027-01-08' }, []],
  ])('the market leaves out what is taken, not what has begun: %j', (fields, times) => {
    const { delivery_times } = deliverySettings(feed, fields);
    expect(delivery_times.map(({ from }) => from)).toEqual(times);
    expect(delivery_times.filter((time) => 'available' in time)).toEqual([]);
  });

  test('the first date always has a free time', () => {
    // Seven days cover each weekday. The hardest start is Wednesday at 23:00: today's slots have
    // begun, Thursday is booked up and Friday is a day of rest, so the first date has to be
    // Saturday.
    for (let day = 4; day < 11; day++) {
      for (const hour of [0, 12, 23]) {
        jest.setSystemTime(new Date(2027, 0, day, hour));
        expect(freeTimes(butcher, {})).not.toEqual([]);
      }
    }
  });
});

test('pick-up points lie on land in their emirate', () => {
  const misplaced = Object.values(emirates)
    .flat()
    .flatMap((emirate) => pointsIn(emirate))
    .filter((at) => findPlace(at)?.emirate?.id !== at.emirate_id.id || !isOnLand(toMap(at)));
  // Comparing the list itself makes a failure print the misplaced points.
  expect(misplaced).toEqual([]);
});

describe('a customer', () => {
  let standIn: StandIn;
  let cart_id: number;
  beforeEach(async () => {
    standIn = await startStandIn();
    await ask('cart/add', { product_id: 42, quantity: 2 });
    // Cart ids come from world.newId(), so this one is read back, not assumed.
    cart_id = standIn.world.books['meat/uae'].carts[0]!.id;
  });
  afterEach(() => standIn.close());

  const ask = (path: string, fields: object) =>
    axios.post(`${standIn.url}/meat/uae/api/${path}`, fields, {
      headers: {
        authorization: `Bearer ${standIn.world.signIn(standIn.world.customers[0]!)}`,
        'content-type': 'application/x-www-form-urlencoded',
      },
      // Axios rejects a status outside 2xx by default; this way a test can look at any reply.
      validateStatus: () => true,
    });

  test('is told the settings of one cart or several, once there is an address', async () => {
    const one = await ask('checkout/settings', { cart_id, address_id: 1 });
    expect(one.data.data).toMatchObject({ cart_id, payments: [1, 2] });
    const collection = [{ cart_id, shipping_method_id: 0 }];
    const several = await ask('checkout/settings/multi', { collection });
    // A shipping_method_id of 0 counts as none named, so both requests fall back on the first
    // method.
    expect(several.data.data.settings).toEqual([one.data.data]);

    // Without a saved address only a pick-up point gets past withPlace.
    standIn.world.addresses = [];
    const none = await ask('checkout/settings', { cart_id, address_type: 'user_address' });
    expect([none.status, none.data]).toEqual([204, '']);
    const pickUp = { cart_id, address_type: 'delivery_points', delivery_pickup_id: 5 };
    expect((await ask('checkout/settings', pickUp)).status).toBe(200);
  });

  test.each([
    ['checkout/settings', { cart_id: 1 }, 'This cart does not exist'],
    ['checkout/settings', { address_id: 4 }, 'This address does not exist'],
    [
      'checkout/settings',
      { address_type: 'delivery_points', delivery_point_id: 8 },
      'This pick-up point does not exist',
    ],
    ['checkout/settings', { shipping_method_id: 9 }, 'This way of delivery is not offered'],
    ['checkout/settings/multi', { collection: ['x'] }, 'This cart does not exist'],
    ['cart/update-time', { delivery_time: 'noon' }, 'Please choose a delivery time'],
    ['buy-x-get-voucher', { category_id: 99 }, 'This department does not exist'],
  ])('is refused %s for %j', async (path, fields, msg) => {
    // The row's fields come last, so its cart_id can replace the valid one. Point 8 exists in the
    // table, but not for this country.
    expect((await ask(path, { cart_id, ...fields })).data).toMatchObject({ status: 422, msg });
  });

  test('keeps a delivery time with the cart', async () => {
    await ask('cart/update-time', { cart_id, delivery_time: '10:00 AM-12:00 PM' });
    expect(standIn.world.books['meat/uae'].carts[0]).toMatchObject({
      deliveryTime: '10:00 AM-12:00 PM',
    });
  });

  test.each([
    [0, { user_total: 199, order_total: 500, voucher_amount: 50 }],
    [10, { user_total: 114 }],
    [2, { user_total: 0, voucher_amount: 0, voucher_percentage: 10 }],
  ])('comes closer to a voucher of department %i by ordering', async (category_id, voucher) => {
    expect((await ask('buy-x-get-voucher', { category_id })).data.data).toMatchObject(voucher);
  });
});
