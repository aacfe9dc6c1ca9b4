/*
 * Gathers the market's endpoints in one router: the routers for ads, posting, payment, a
 * customer's own ads and chat, then three small routes answered here. The mounted routers come
 * first, so a path that both match reaches them before the routes below.
 */
import { Router } from 'express';

import { answer } from '../answer';
import { bannerRecords } from '../banners';
import { pictureAddress } from '../pictureAddress';
import { adPayment } from './adPayment';
import { adPosting } from './adPosting';
import { ads } from './ads';
import { kinds } from './animals';
import { cancelReasons } from './cancelReasons';
import { chat } from './chat';
import { myAds } from './myAds';

export const market = Router();
market.use(ads, adPosting, adPayment, myAds, chat);

market.get('/cancel_reasons', (_request, response) => answer(response, cancelReasons));

// Of the department of ads; the catalogue answers about the others.
market.post('/categories/sub-categories', (request, response) => {
  // A kind borrows its picture from its first breed, so a kind without breeds would throw here.
  const list = kinds.map(({ id, name, breeds: [first] }) => ({
    id,
    name,
    image: pictureAddress(request, `ads/${first!.animal}/alone.webp`),
  }));
  answer(response, list);
});

market.post('/banners/category', (request, response) => {
  answer(response, bannerRecords(request, 'post-ad'));
});
