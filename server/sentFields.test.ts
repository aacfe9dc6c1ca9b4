/*
 * Posts values of unexpected kinds to paths that take an id and checks that the status stays below
 * 500. One server is started for all the cases and closed after the last, so they share its state.
 */
import { ApiClient } from '../src/core/requests/ApiClient';
import type { StandIn } from './standIn';
import { startForApp } from './startForApp';

jest.spyOn(console, 'warn').mockImplementation();

let standIn: StandIn;
beforeAll(async () => void (standIn = await startForApp()));
afterAll(() => standIn.close());

test.each([
  ['cart/add', 'product_id'],
  ['cart/edit', 'cart_detail_id'],
  ['cart/empty', 'cart_id'],
  ['checkout', 'cart_id'],
  ['orders/create', 'cart_id'],
  ['user/track-order', 'order_id'],
  ['user/repeat-order/add', 'order_id'],
  ['user/favourites/add/product', 'product_id'],
  ['shop/add-rate', 'shop_id'],
  ['shop/rate-validate', 'shop_id'],
  ['user/address/update', 'address_id'],
  ['thirty_min_zone', 'address_id'],
  ['delivery_points', 'emirate_id'],
  ['products', 'category_id'],
])('%s answers whatever is sent as %s', async (path, field) => {
  const headers = { 'Content-Type': 'application/json' };
  // String() throws on { toString: 'x' }, and on an array that holds it, because joining converts
  // each entry.
  for (const sent of [null, [], [[7]], { toString: 'x' }, [{ toString: 'x' }], '%', 1e99]) {
    const { status, error } = await ApiClient.post(path, { [field]: sent }, { headers });
    // A refused request has its status in error.response instead.
    expect(status ?? error!.response!.status).toBeLessThan(500);
  }
});
