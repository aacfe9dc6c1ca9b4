import { Router, type Request } from 'express';

import { answer } from '../answer';
import { bannerRecords } from '../banners';
import { departments } from '../catalogue/departments';
import { pictureAddress } from '../pictureAddress';
import { Refusal } from '../refusal';
import { numberIn } from '../sentFields';
import { adPayment } from './adPayment';
import { adPosting } from './adPosting';
import { livestock } from './adRecord';
import { ads } from './ads';
import { kinds } from './animals';
import { cancelReasons } from './cancelReasons';
import { chat } from './chat';
import { myAds } from './myAds';

/** Whether a request is about the department of ads. The others are empty still. */
function isAboutAds({ body }: Request) {
  const department = departments.market.find(({ id }) => id === numberIn(body.category_id));
  if (department) return department === livestock;
  throw new Refusal({ en: 'This department does not exist', ar: 'هذا القسم غير موجود' });
}

export const market = Router();
market.use(ads, adPosting, adPayment, myAds, chat);

market.get('/cancel_reasons', (_request, response) => answer(response, cancelReasons));

market.post('/categories/sub-categories', (request, response) => {
  const list = kinds.map(({ id, name, breeds: [first] }) => ({
    id,
    name,
    image: pictureAddress(request, `ads/${first!.animal}/alone.webp`),
  }));
  answer(response, isAboutAds(request) ? list : []);
});

market.post('/banners/category', (request, response) => {
  answer(response, isAboutAds(request) ? bannerRecords(request, 'post-ad') : []);
});
