/*
 * Lists and shows the market's ads, and lets signed-in customers change the state of their own,
 * comment and keep bookmarks. Routes that take the id of an ad go through findAd, so one that the
 * reader may not see is answered as if it did not exist. Lists come from searchAds, and adRecord
 * gives them their outward form. Changes are made on the objects in the request's book, where
 * later requests on that book find them.
 */
import { Router, type Request } from 'express';

import { customerOf, signedIn } from '../account/signedIn';
import { answer } from '../answer';
import { pageOf } from '../pages';
import { pick } from '../pick';
import { Refusal } from '../refusal';
import { textIn } from '../sentFields';
import { serverTime } from '../serverTime';
import { adRecord, commentRecords } from './adRecord';
import { isListed, searchAds } from './adSearch';
import { kindOf, kinds } from './animals';
import { cancelReasons } from './cancelReasons';
import { fieldRecord, fieldsOf } from './fields';

const PAGE = 10;

const texts = {
  kind: { en: 'This category does not exist', ar: 'هذه الفئة غير موجودة' },
  ad: { en: 'This ad does not exist', ar: 'هذا الإعلان غير موجود' },
  notOwn: { en: 'Only its owner can change this ad', ar: 'لا يمكن تغيير الإعلان إلا لصاحبه' },
  state: { en: 'The ad could not be changed', ar: 'تعذر تغيير الإعلان' },
  reason: { en: 'This reason does not exist', ar: 'هذا السبب غير موجود' },
  noComment: { en: 'Please write your comment first', ar: 'يرجى كتابة تعليقك أولا' },
  comment: { en: 'This comment does not exist', ar: 'هذا التعليق غير موجود' },
};

/** The ad with this id, if whoever asks may read it. Owners may read what they have removed. */
function findAd(request: Request, sentId: unknown) {
  const reader = customerOf(request)?.id;
  // The first test adds what isListed leaves out for owners: their canceled ads. For a guest the
  // reader is undefined and matches no owner, so only listed ads remain.
  const readable = request.book.ads.filter((ad) => ad.user === reader || isListed(request, ad));
  return pick(readable, sentId, texts.ad);
}

export const ads = Router();

ads.post('/ads', (request, response) => {
  const { entries, meta } = pageOf(searchAds(request, request.body), request.query.page, PAGE);
  answer(
    response,
    entries.map((ad) => adRecord(request, ad)),
    { meta },
  );
});

ads.get('/ads/details/:id', (request, response) => {
  const ad = findAd(request, request.params.id);
  // Counted before the record is built, so the number sent includes this visit. Visits of the
  // owner count as well.
  ad.views += 1;
  // The search also returns sold ads and the reader's own pending ones, so only published ads are
  // kept, without the one being shown. Its order stays, which gives the newest eight of the same
  // kind.
  const related = searchAds(request, { sub_category_id: kindOf(ad.animal).id })
    .filter((other) => other !== ad && other.state === 'published')
    .slice(0, 8);
  answer(response, {
    ...adRecord(request, ad),
    reviews: commentRecords(request, ad.comments),
    related_ads: related.map((other) => adRecord(request, other)),
  });
});

ads.post('/ads/fields', (request, response) => {
  const kind = pick(kinds, request.body.sub_category_id, texts.kind);
  answer(
    response,
    fieldsOf(kind).map((field) => fieldRecord(request, field)),
  );
});

ads.post('/ads/change-status', signedIn, (request, response) => {
  const { ad_id, status, cancel_reason_id: reason } = request.body;
  const ad = findAd(request, ad_id);
  // findAd lets through whatever the customer may read, which includes ads of others, so the owner
  // has to be checked separately.
  if (ad.user !== request.customer.id) throw new Refusal(texts.notOwn);
  // From here an ad can only leave the market. Publishing is left to the timer that starts when it
  // is posted.
  if (status !== 'sold' && status !== 'canceled') throw new Refusal(texts.state);
  // Nobody has to say why.
  ad.cancelReason = reason && pick(cancelReasons, reason, texts.reason).id;
  // Comes after the reason has been checked, so an unknown reason refuses the request before the
  // state changes.
  ad.state = status;
  answer(response, null);
});

/** Adds a comment, or a reply to one. */
ads.post('/ads/add-review', signedIn, (request, response) => {
  const { world, customer, body } = request;
  const { comments } = findAd(request, body.ad_id);
  const review = textIn(body.review);
  if (!review) throw new Refusal(texts.noComment);
  // Only comments directly on the ad can be a parent, so this route makes no replies to replies.
  const thread = body.parent_id ? pick(comments, body.parent_id, texts.comment).replies : comments;
  const comment = { id: world.newId(), user: customer.id, created_at: serverTime(), review };
  // The stored comment gets a list of its own for replies. The answer goes out without it.
  thread.push({ ...comment, replies: [] });
  answer(response, comment);
});

ads.post('/user/favourites/:change/ad', signedIn, (request, response) => {
  const ids = request.book.bookmarksOf(request.customer);
  const { id } = findAd(request, request.body.ad_id);
  // The ids form a set, so adding one twice or removing one that is not there changes nothing.
  // Every word other than "add" in the address removes.
  if (request.params.change === 'add') ids.add(id);
  else ids.delete(id);
  answer(response, [...ids]);
});
