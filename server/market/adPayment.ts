/*
 * Shows a card form for featuring an ad and takes what it sends, both at one address that names
 * the ad by ad_id in the query. Both handlers start from adOf, which finds the ad, its owner's
 * language and the formatted price. An accepted card sets isFeatured on the ad in the book. The
 * browser is then sent back to the same address, where the GET handler reads that flag and shows
 * success in place of the form.
 */
import { Router, type Request } from 'express';

import { escapeHtml } from '../../src/core/webPages';
import { cardFields, isCard, payButtons } from '../checkout/cardForm';
import { resultPage, tryAgain, unknownPage } from '../checkout/paymentPages';
import { money } from '../countries';
import { numberIn } from '../sentFields';
import { amountRow, page } from '../webPage';

/** What it costs to stand above the others for a week. */
const PRICE = 5;
const title = { en: 'Paid ad', ar: 'إعلان مدفوع' };

function adOf({ book, world, query, country }: Request) {
  const ad = book.ads.find(({ id }) => id === numberIn(query.ad_id));
  // The language is that of the ad's owner, not of the visitor. Without an ad or a stored language
  // it is English.
  const language = (ad && world.languages.get(ad.user)) ?? 'en';
  return { ad, language, amount: amountRow(title[language], money(PRICE, { country, language })) };
}

/** The page on which the place of an ad is paid. It opens without a session, in a frame or a web view. */
export const adPayment = Router();

adPayment.get('/ads/payment', (request, response) => {
  const { ad, language, amount } = adOf(request);
  response.set('Cache-Control', 'no-store');
  if (!ad) return void response.status(404).send(unknownPage());
  if (ad.isFeatured) return void response.send(resultPage(language, 'success', amount));
  const form = `<form method="post">${amount}${cardFields(language)}${payButtons(language)}</form>`;
  response.send(page(language, title[language], form));
});

adPayment.post('/ads/payment', (request, response) => {
  const { ad, language, amount } = adOf(request);
  if (!ad) return void response.status(404).send(unknownPage());
  if (request.body.outcome === 'pay' && isCard(request.body)) ad.isFeatured = true;
  // A 303 makes the browser come back with GET, so reloading the result does not send the card
  // again. An ad that was featured before ends here too, whatever the outcome.
  if (ad.isFeatured) return void response.redirect(303, request.originalUrl);
  const again = `<a href="${escapeHtml(request.originalUrl)}">${tryAgain[language]}</a>`;
  response.send(resultPage(language, 'failed', amount + again));
});
