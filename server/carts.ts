/*
 * Lists the carts of the request's world and drops one from them by its id, with signedIn run
 * ahead of both routes.
 */
import { Router } from 'express';

import { signedIn } from './account';
import { answer } from './answer';

/** The cart of one shop. */
export interface SampleCart {
  id: number;
  details?: { product: { id: number } }[];
}

export const carts = Router();
carts.use('/cart', signedIn);

carts.get('/cart', (request, response) => answer(response, request.world.carts));

carts.post('/cart/empty', (request, response) => {
  const { world, body } = request;
  // An id that is left out becomes NaN, which equals no cart's id, so every cart stays.
  world.carts = world.carts.filter(({ id }) => id !== Number(body.cart_id));
  answer(response, null);
});
