import { list } from '../core/readers';
import { OrderEntry, SingleOrder } from './records';

jest.spyOn(console, 'warn').mockImplementation();

test('entries of unknown kinds are left out, and collections where orders stand alone', () => {
  const order = { id: 3, payment_status: '2' };
  const sent = [
    { id: 1, type: 'subscription' },
    { id: 2, type: 'collection', orders: [order] },
    order,
  ];
  const read = { ...order, payment_status: false };
  expect(list(OrderEntry)(sent)).toMatchObject([{ id: 2, orders: [read] }, read]);
  expect(list(SingleOrder)(sent)).toMatchObject([read]);
});
