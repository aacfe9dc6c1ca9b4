/*
 * The tests press the button for one less on a product card, with the requests mocked, and check
 * two results: which request goes out, and how often `onChanged` is called. Both go through
 * `takeOneOut`, which shows the hook for a signed-in customer and returns the number of those
 * calls.
 */
import { act } from '@testing-library/react';

import { cartsSettled } from '../cart/underWay';
import { ApiClient } from '../core/requests/ApiClient';
import { showHook } from '../showInTest';
import type { Product } from './records';
import { useCartLine } from './useCartLine';

/**
 * The gate handed to the hook returns the action unchanged, so a press runs without any sign-in
 * step.
 */
async function takeOneOut(product: Product) {
  const onChanged = jest.fn();
  const { result } = showHook(() => useCartLine(product, (change) => change, onChanged), {
    customer: { id: 5 },
  });
  // Waiting inside `act` lets the state updates that follow the answer be applied before the calls
  // are counted.
  await act(async () => {
    result.current.less.onPress();
    await cartsSettled();
  });
  return onChanged.mock.calls.length;
}

// Below 2 the line is deleted: 1.5 asks for 0, not for 0.5. From 2 on one is taken off, so 2.5 is
// edited to 1.5.
test.each([
  [0.5, 'cart/delete', undefined],
  [1, 'cart/delete', undefined],
  [1.5, 'cart/delete', undefined],
  [2, 'cart/edit', 1],
  [2.5, 'cart/edit', 1.5],
])('one less than %s on a card is %s', async (quantity, path, left) => {
  const offline = { error: { message: 'Offline' } };
  const post = jest.spyOn(ApiClient, 'post').mockReset().mockResolvedValue(offline);
  jest.spyOn(ApiClient, 'get').mockResolvedValue(offline);
  const product = { id: 8, cart: { cart_details_id: 31, quantity } };
  await takeOneOut(product);
  const sent = post.mock.calls.map(([to, fields]) => [to, fields]);
  expect(sent).toEqual([[path, { cart_detail_id: 31, quantity: left }]]);
});

// From 3 the wanted quantity is 2, and the callback runs only if the server accepts it. From 1 it
// is 0, for which the hook passes no callback, so even status 200 counts none.
test.each([
  ['another quantity that the server has taken over', 3, 200, 1],
  ['one that it has refused', 3, 500, 0],
  ['nothing left', 1, 200, 0],
])('a card tells of %s', async (_outcome, quantity, status, times) => {
  jest.spyOn(ApiClient, 'post').mockResolvedValue({ status, data: { data: null } });
  jest.spyOn(ApiClient, 'get').mockResolvedValue({ status: 200, data: { data: [] } });
  const product = { id: 8, cart: { cart_details_id: 32, quantity } };
  expect(await takeOneOut(product)).toBe(times);
});
