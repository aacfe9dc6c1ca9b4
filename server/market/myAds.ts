/*
 * Serves signed-in customers their own ads, ten to a page, in two lists: the running ones and the
 * rest.
 */
import { Router } from 'express';

import { signedIn } from '../account/signedIn';
import { answer } from '../answer';
import { pageOf } from '../pages';
import type { SampleAd } from './ad';
import { adRecord } from './adRecord';

const PAGE = 10;

const isActive = ({ state }: SampleAd) => state === 'published' || state === 'pending';

export const myAds = Router();

/** The newest first. */
myAds.get('/ads/my-ads', signedIn, (request, response) => {
  const { book, customer, query } = request;
  // Any status but "active", even a missing one, selects the sold and canceled ads. The filter
  // makes a new array, so sorting leaves the book's order alone.
  const own = book.ads
    .filter((ad) => ad.user === customer.id && isActive(ad) === (query.status === 'active'))
    .sort((one, other) => other.created_at.localeCompare(one.created_at));
  const { entries, meta } = pageOf(own, query.page, PAGE);
  answer(
    response,
    entries.map((ad) => adRecord(request, ad)),
    { meta },
  );
});
