/*
 * Holds back the server's answer, changes the quantity meanwhile and checks that the hook still
 * reports the total of what was sent.
 */
import { act } from '@testing-library/react';

import { ApiClient, type Reply } from '../core/requests/ApiClient';
import { showHook } from '../showInTest';
import { firstChoices } from './choices';
import { FullProduct } from './fullProduct';
import { useAddToCart } from './useAddToCart';

jest.mock('../platform/useAddedSound', () => ({ useAddedSound: () => () => {} }));

test('what is changed while a product is on its way does not change what was added', async () => {
  // Settles the pending request from outside; the promise sets it at once, which the compiler
  // can't see.
  let answer!: (reply: Reply) => void;
  jest.spyOn(ApiClient, 'post').mockReturnValue(new Promise<Reply>((settle) => (answer = settle)));
  // A success also loads the carts.
  jest.spyOn(ApiClient, 'get').mockResolvedValue({ status: 200, data: { status: 200, data: [] } });

  const product = FullProduct({ id: 8, price: 20 });
  let quantity = 1;
  const { result, rerender } = showHook(
    () => useAddToCart(product, { ...firstChoices(product), quantity }),
    { customer: { id: 5 } },
  );
  // The void keeps act synchronous, as its callback then returns no promise.
  act(() => void result.current.addProductToCardAction());
  quantity = 3;
  rerender();
  await act(async () => answer({ status: 200, data: { status: 200, data: {} } }));
  // The new total is 3 × 20, the added one stays at 1 × 20.
  expect(result.current).toMatchObject({ isAdded: true, total: 60, addedTotal: 20 });
});
