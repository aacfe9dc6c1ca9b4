import { Router } from 'express';

import { signedIn } from './account';
import { answer } from './answer';

export const orders = Router();

orders.post('/user/rate-order', signedIn, (request, response) => {
  request.world.orderRatings.set(String(request.body.order_id), Number(request.body.rating));
  answer(response, null);
});
