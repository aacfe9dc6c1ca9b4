import { ApiClient } from '../core/ApiClient';
import { tellFailure } from '../core/messages';
import { anything, list } from '../core/readers';
import { request, type Done } from '../core/request';
import { Cart } from './records';

/** The customer's carts, one for each shop. */
export const getCart = (...done: Done<Cart[]>) =>
  request(ApiClient.get('cart'), list(Cart), ...done);

/** Changes how much of a product is in a cart. */
export const editCart = (cartDetailsId: number, quantity: number, ...[succeeded, failed]: Done) =>
  request(
    ApiClient.post('cart/edit', { cart_detail_id: cartDetailsId, quantity }),
    anything,
    succeeded,
    tellFailure(failed),
  );

/** Takes a product out of a cart. */
export const removeFromCart = (
  { cartDetailsId }: { cartDetailsId: number },
  ...[succeeded, failed]: Done
) =>
  request(
    ApiClient.post('cart/delete', { cart_detail_id: cartDetailsId }),
    anything,
    succeeded,
    tellFailure(failed),
  );

/** Empties several carts at once. The callbacks are called for each of them. */
export const emptyAllCart = (carts: Pick<Cart, 'id'>[], ...done: Done) =>
  Promise.all(
    carts.map(({ id }) =>
      request(ApiClient.post('cart/empty', { cart_id: id }), anything, ...done),
    ),
  );

/** Puts the products of an order into the cart once more. */
export const _reOrder = (orderId: number, ...done: Done) =>
  request(ApiClient.post('user/repeat-order/add', { order_id: orderId }), anything, ...done);
