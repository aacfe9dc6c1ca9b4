import { act } from '@testing-library/react';

import { cartsSettled } from '../cart/carts';
import { ApiClient } from '../core/ApiClient';
import { showHook } from '../showInTest';
import { useCartLine } from './useCartLine';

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
  const { result } = showHook(() => useCartLine(product, (change) => change), {
    customer: { id: 5 },
  });
  await act(async () => {
    result.current.less.onPress();
    await cartsSettled();
  });
  const sent = post.mock.calls.map(([to, fields]) => [to, fields]);
  expect(sent).toEqual([[path, { cart_detail_id: 31, quantity: left }]]);
});
