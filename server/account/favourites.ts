/*
 * Lists, adds and removes a signed-in customer's favourite products. Both routes work on the set
 * of ids that the request's book holds for the customer, so a change shows in the next list.
 */
import { Router } from 'express';

import { signedIn } from './signedIn';
import { answer, refuse } from '../answer';
import { productRecord } from '../catalogue/productRecord';
import { findProduct, unknownProduct } from '../catalogue/assortment';

export const favourites = Router();

/** The last one first. */
favourites.get('/user/favourites/products', signedIn, (request, response) => {
  // A set keeps the order of adding, so the reversed copy starts with the newest.
  const ids = [...request.book.favouritesOf(request.customer)].reverse();
  answer(
    response,
    ids.map((id) => ({ products: productRecord(request, findProduct(request.assortment, id)!) })),
  );
});

favourites.post('/user/favourites/:change/product', signedIn, (request, response) => {
  const ids = request.book.favouritesOf(request.customer);
  const product = findProduct(request.assortment, request.body.product_id);
  if (!product) return refuse(response, 404, unknownProduct);
  if (request.params.change === 'add') ids.add(product.id);
  else ids.delete(product.id);
  answer(response, [...ids]);
});
