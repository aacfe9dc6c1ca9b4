/*
 * Adds a product to the signed-in customer's favourites or takes it out, and answers with the ids
 * that are left.
 */
import { Router } from 'express';

import { signedIn } from './account';
import { answer, refuse } from './answer';
import { findProduct, unknownProduct } from './catalogue/products';

export const favourites = Router();

favourites.post('/user/favourites/:change/product', signedIn, (request, response) => {
  const ids = request.world.favouritesOf(request.customer);
  const product = findProduct(request.body.product_id);
  if (!product) return refuse(response, 404, unknownProduct);
  // Any change other than add takes the product out.
  if (request.params.change === 'add') ids.add(product.id);
  else ids.delete(product.id);
  answer(response, [...ids]);
});
