import { tellFailure } from '../core/messages';
import { ApiClient, type Options } from '../core/requests/ApiClient';
import { anything, list, needed } from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';
import { Product } from '../product/records';
import { Cart, CartVoucher, type DeliverySlot } from './records';
import { followAdded } from './underWay';

/** The customer's carts, one for each shop. */
export const getCart = (options?: Options, ...done: Done<Cart[]>) =>
  request(ApiClient.get('cart', options), list(Cart), ...done);

/** Changes how much of a product is in a cart. */
export const editCart = (
  cartDetailsId: number,
  quantity: number,
  options?: Options,
  ...[succeeded, failed]: Done
) =>
  request(
    ApiClient.post('cart/edit', { cart_detail_id: cartDetailsId, quantity }, options),
    anything,
    succeeded,
    tellFailure(failed),
  );

/** Takes a product out of a cart. */
export const removeFromCart = (
  { cartDetailsId }: { cartDetailsId: number },
  options?: Options,
  ...[succeeded, failed]: Done
) =>
  request(
    ApiClient.post('cart/delete', { cart_detail_id: cartDetailsId }, options),
    anything,
    succeeded,
    tellFailure(failed),
  );

export const emptyCart = ({ id }: Pick<Cart, 'id'>, options?: Options, ...done: Done) =>
  request(ApiClient.post('cart/empty', { cart_id: id }, options), anything, ...done);

/** Tells the server which time was chosen for a cart. */
export const updateCart = (cartId: number, { from, to }: DeliverySlot, ...done: Done) =>
  request(
    ApiClient.post('cart/update-time', { cart_id: cartId, delivery_time: `${from}-${to}` }),
    anything,
    ...done,
  );

/** Puts the products of an order into the cart once more. */
export const _reOrder = (orderId: number | string, ...done: Done) =>
  followAdded(() =>
    request(ApiClient.post('user/repeat-order/add', { order_id: orderId }), anything, ...done),
  );

/** What the next purchase in a department earns; 0 stands for all of them. */
export const getVoucherData = (categoryId: number, ...done: Done<CartVoucher>) =>
  request(
    ApiClient.post('buy-x-get-voucher', { category_id: categoryId }),
    needed(CartVoucher),
    ...done,
  );

/** For an empty cart. */
export const suggestedProducts = (...done: Done<Product[]>) =>
  request(ApiClient.get('cart/suggested_products'), list(Product), ...done);
