import { ApiClient } from '../core/ApiClient';
import { request, requestList, type Done } from '../core/request';
import type { Cart } from './records';

/** The customer's carts, one for each shop. */
export const getCart = (...done: Done<Cart[]>) =>
  requestList(ApiClient.get<Cart[]>('cart'), ...done);

/** Empties several carts at once. The callbacks are called for each of them. */
export const emptyAllCart = (carts: Pick<Cart, 'id'>[], ...done: Done<unknown>) =>
  Promise.all(
    carts.map(({ id }) => request(ApiClient.post('cart/empty', { cart_id: id }), ...done)),
  );

/** Puts the products of an order into the cart once more. */
export const _reOrder = (orderId: number, ...done: Done<unknown>) =>
  request(ApiClient.post('user/repeat-order/add', { order_id: orderId }), ...done);
