import { Router } from 'express';

import { signedIn } from './account';
import { answer } from './answer';

export const orders = Router();

orders.post('/user/rate-order', signedIn, (_request, response) => answer(response, null));
