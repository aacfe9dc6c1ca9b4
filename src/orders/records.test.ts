/*
 * Reads the same three entries with each reader and compares the ids that remain. An entry whose
 * reader throws is missing from the list.
 */
import { list } from '../core/requests/readers';
import { MarketOrderEntry, OrderEntry, SingleOrder } from './records';

jest.spyOn(console, 'warn').mockImplementation();

/**
 * The text "2" is read as a number other than 1, so this order counts as not paid.
 */
const order = { id: 3, payment_status: '2' };
const sent = [
  { id: 1, type: 'subscription' },
  { id: 2, type: 'collection', orders: [order] },
  order,
];

test.each([
  ['the meat section takes an entry of an unknown kind for an order', OrderEntry, [1, 2, 3]],
  ['the market leaves it out', MarketOrderEntry, [2, 3]],
  ['where orders stand alone, collections are left out too', SingleOrder, [3]],
])('%s', (_, readItem, ids) => {
  expect(list(readItem)(sent).map(({ id }) => id)).toEqual(ids);
});

// slice(1) skips the subscription, and toMatchObject leaves room for fields that the reader adds.
test('an order in a collection is read like one alone', () => {
  const read = { ...order, payment_status: false };
  expect(list(OrderEntry)(sent).slice(1)).toMatchObject([{ orders: [read] }, read]);
});
