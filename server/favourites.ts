import { Router } from 'express';

import { signedIn } from './account';
import { answer, refuse } from './answer';
import { products } from './catalogue/products';

export const favourites = Router();

favourites.post('/user/favourites/:change/product', signedIn, (request, response) => {
  const ids = request.world.favouritesOf(request.customer);
  const id = Number(request.body.product_id);
  if (!products.some((product) => product.id === id)) {
    return refuse(response, 404, { en: 'This product does not exist', ar: 'هذا المنتج غير موجود' });
  }
  if (request.params.change === 'add') ids.add(id);
  else ids.delete(id);
  answer(response, [...ids]);
});
