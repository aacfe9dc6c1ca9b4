/*
 * Takes payments for wallet recharges and memberships on pages that a web view or browser opens. A
 * GET checks the customer and what is to be paid, stores a `Purchase` under a random token and
 * sends the form. The POST finds the purchase by that token, without looking at the session, and
 * its `outcome` decides between paying, failing and showing the form again.
 */
import { randomUUID } from 'node:crypto';

import { Router, type Request, type Response } from 'express';

import { languageOf, type Language } from '../answer';
import { isCard } from '../checkout/cardForm';
import type { CountryName } from '../countries';
import { numberIn, textIn } from '../sentFields';
import { vipPackages, type SamplePackage } from './membership';
import { failedPage, formPage, paidPage, refusalPage, refusals } from './purchasePages';
import type { SampleCustomer } from './sampleCustomers';
import { customerOf } from './signedIn';
import { amountIn, enter } from './wallet';

/** What a customer pays for on a page of its own. */
export interface Purchase {
  /**
   * The live record, so paying changes the customer themselves.
   */
  customer: SampleCustomer;
  country: CountryName;
  /**
   * Fixed when the page opens, because the form's post has no `lang` header to tell it by.
   */
  language: Language;
  amount: number;
  /** None for a recharge of the wallet. */
  vip?: SamplePackage;
  /**
   * Goes from false to true once and is never set back.
   */
  isPaid: boolean;
}

/** The header that names it is missing where a web view opens a page. */
const languageFor = (request: Request, customer?: SampleCustomer) =>
  request.get('lang')
    ? languageOf(request)
    : ((customer && request.world.languages.get(customer.id)) ?? 'en');

/**
 * Answers with a page, unlike the `refuse` of `../answer` that the other routes use.
 */
function refuse(request: Request, response: Response, reason: keyof typeof refusals) {
  const language = languageFor(request, customerOf(request));
  response.status(refusals[reason].status).send(refusalPage(language, reason));
}

/** The token of the page stands in for the header, which forms can't send. */
function begin(request: Request, response: Response, what: Pick<Purchase, 'amount' | 'vip'>) {
  const { world, country } = request;
  // The `!` is no check: callers have to turn guests away first.
  const customer = customerOf(request)!;
  const language = languageFor(request, customer);
  const token = randomUUID();
  const purchase = { customer, country, language, isPaid: false, ...what };
  world.purchases.set(token, purchase);
  response.send(formPage(purchase, token, addressOf(request)));
}

/** Where the forms of a page lead: the page may be shown under another address. */
const addressOf = ({ baseUrl, path }: Request) => baseUrl + path;

const paths = ['/user/balance/payment', '/user/vip/purchase'];

export const purchases = Router();

// Has to stand before the routes, as Express runs handlers in the order they are added.
purchases.use(paths, (_request, response, next) => {
  response.set('Cache-Control', 'no-store');
  next();
});

purchases.get('/user/balance/payment', (request, response) => {
  // Missing and negative amounts end as 422, but a guest gets 401 first, whatever the amount.
  const amount = amountIn(request.query.amount, request.country);
  if (!customerOf(request)) refuse(request, response, 'guest');
  else if (!amount) refuse(request, response, 'amount');
  else begin(request, response, { amount });
});

purchases.get('/user/vip/purchase', (request, response) => {
  const { user_id, package_id } = request.query;
  const vip = vipPackages.find(({ id }) => id === numberIn(package_id));
  // The id in the address has to be that of the session: customer 1 asking with `user_id=2` gets
  // 401.
  if (customerOf(request)?.id !== numberIn(user_id)) refuse(request, response, 'guest');
  else if (!vip) refuse(request, response, 'package');
  else begin(request, response, { amount: vip.price, vip });
});

purchases.post(paths, (request, response) => {
  const { world, body } = request;
  const token = textIn(body.token);
  const purchase = world.purchases.get(token);
  // An unknown token has no purchase to take a language from, so `refuse` works it out from the
  // request.
  if (!purchase) return refuse(request, response, 'guest');
  const { customer, country, amount, vip } = purchase;
  // Whoever presses twice pays once.
  if (!purchase.isPaid && body.outcome === 'pay' && isCard(body)) {
    // Set before anything is credited and with no `await` after the check, so two posts at the
    // same time can't both get in.
    purchase.isPaid = true;
    if (vip) customer.is_vip = 1;
    else enter({ world, country }, customer, 'recharge', amount);
  }
  // A paid purchase shows its success whatever is pressed next. "pay" with a card that `isCard`
  // turns down counts as failed, and no outcome brings back the form.
  if (purchase.isPaid) response.send(paidPage(purchase));
  else if (body.outcome) response.send(failedPage(purchase, token, addressOf(request)));
  else response.send(formPage(purchase, token, addressOf(request)));
});
