/*
 * Fetches a product and the ways to cook it, and puts a line into the cart. Each answer passes
 * through a reader before the caller's callbacks get it, so callers work with checked records.
 */
import { followAdded } from '../cart/underWay';
import { ApiClient } from '../core/requests/ApiClient';
import { path } from '../core/requests/path';
import { anything, list, needed } from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';
import type { CartAddRequest } from './choices';
import { CookingPackage, FullProduct } from './fullProduct';

/** The gift store sells products on terms of its own. */
export const getProductData = (
  productId: number | string,
  isFromRedeemGifts: boolean,
  ...done: Done<FullProduct>
) =>
  request(
    ApiClient.get(path`product/${productId}?` + (isFromRedeemGifts ? 'from_gift=1' : '')),
    FullProduct,
    ...done,
  );

/** The ways in which a restaurant cooks a product. */
export const getCookingData = (
  shop_id: number,
  product_id: number,
  ...done: Done<CookingPackage[]>
) => request(ApiClient.post('cookings', { shop_id, product_id }), list(CookingPackage), ...done);

/**
 * The request is handed over as a function, so it starts only when followAdded calls it.
 */
export const addProductToCard = (line: CartAddRequest, ...done: Done) =>
  followAdded(() => request(ApiClient.post('cart/add', line), needed(anything), ...done));
