/*
 * Answers the requests of the checkout, from the first summary to the placed order. A summary
 * pairs each cart with its delivery method, lets billFor work out the sums and shapes them for the
 * app; an order goes to placeOrder as a list of rows. The routes for one cart and for several
 * share the same functions and differ only in how they wrap input and output.
 */
import { Router, type NextFunction, type Request, type Response } from 'express';

import { signedIn } from '../account/signedIn';
import { answer } from '../answer';
import { lineRecord, subtotalOf } from '../cart/cartRecord';
import { cartIn } from '../cart/deliveries';
import { chosenMethod } from '../cart/deliveryRules';
import { sum } from '../cart/price';
import { paymentSettings } from '../paymentMethods';
import { listIn, textIn, type SentFields } from '../sentFields';
import { billFor } from './bill';
import { placeOrder } from './placeOrder';
import { findCode, holdsFor, promoCodes } from './promoCodes';
import { ownCards } from './savedCards';
import { orderSums, type Shipment } from './sums';

/**
 * cart_id may be one id or a list. cartIn gets them one at a time, so each has to pass its checks.
 */
const cartsIn = (request: Request) =>
  listIn(request.body.cart_id).map((cart_id) => cartIn(request, { cart_id }));

function summaryOf(request: Request) {
  const { body } = request;
  // In the order of the carts.
  const methods = listIn(body.shipping_method_id);
  const shipments = cartsIn(request).map<Shipment>((cart, index) => ({
    cart,
    method: chosenMethod(cart.source, methods[index]),
  }));
  // The shipments get their codes in this call, so code can be read from them only afterwards.
  const { sums, unusedCodes } = billFor(request, shipments);
  const { subtotal, delivery, discount, tax, tip, total, points, balance, due } = sums;
  const { payments } = paymentSettings(subtotal);
  // Points that aren't used are undefined and vanish from the JSON. A cart shows its own code if
  // it has one, or else the first code that no cart could use, with exists: 0. If every code found
  // a cart, the others show none.
  return {
    subtotal,
    delivery,
    discount,
    discount_total: discount,
    tax,
    driver_tips: tip,
    total,
    points: points.used ? points : undefined,
    used_balance: balance,
    collect: due,
    payments,
    carts: shipments.map(({ cart, code }) => ({
      id: cart.id,
      details: cart.lines.map((line) => lineRecord(request, line)),
      cards: ownCards(request),
      promocode: code
        ? { exists: 1, code: code.code }
        : unusedCodes.length
          ? { exists: 0, code: unusedCodes[0] }
          : undefined,
    })),
  };
}

/** The market tells the same with its other answers. */
const notInMarket = ({ assortment }: Request, _response: Response, next: NextFunction) =>
  next(assortment.isMarket ? 'route' : undefined);

export const checkout = Router();
// Has to stay above the routes, as Express goes through them in this order and they read
// request.customer. A path covers what lies below it, so /orders guards both ways to create one,
// while /driver_tips is open to everybody.
checkout.use(
  ['/checkout', '/check', '/promocodes', '/available_points_discount', '/orders'],
  signedIn,
);

checkout.post('/checkout', (request, response) => {
  // The fields of the one cart are lifted up beside the sums, where the answer for several carts
  // keeps a list.
  const { carts, ...summary } = summaryOf(request);
  answer(response, { ...summary, ...carts[0] });
});

checkout.post('/checkout/multi', (request, response) => answer(response, summaryOf(request)));

// In the market notInMarket passes over this handler, and the request ends with 404.
checkout.post('/checkout/settings/payment', notInMarket, (request, response) => {
  const subtotals = cartsIn(request).map((cart) => subtotalOf(cart, request.country));
  answer(response, paymentSettings(sum(subtotals)));
});

checkout.post('/check/promocode', notInMarket, (request, response) => {
  const { id, source } = cartIn(request, request.body);
  const typed = request.body.promocode;
  const code = findCode(typed);
  // An unknown code and one that doesn't hold for this cart give the same 0.
  const exists = code && holdsFor(code, source) ? 1 : 0;
  // A known code is answered in its own spelling, so welcome50 comes back as WELCOME50; an unknown
  // one comes back as typed.
  answer(response, { exists, cart_id: id, code: code?.code ?? textIn(typed) });
});

checkout.post('/promocodes', (request, response) => {
  // Without a cart_id this is falsy, and only the won codes are left out.
  const cart = textIn(request.body.cart_id) && cartIn(request, request.body);
  const offered = promoCodes.filter(
    (code) => !code.isWon && (!cart || holdsFor(code, cart.source)),
  );
  answer(
    response,
    offered.map(({ code, percentage, value }) => ({ code, percentage, value })),
  );
});

checkout.post('/available_points_discount', (request, response) => {
  const { country, customer, body } = request;
  const cart = cartIn(request, body);
  // Works out what the points would pay for this cart without a delivery method or a code. It only
  // asks; no points are taken.
  const { points } = orderSums([{ cart }], { country, points: Number(customer.points) });
  answer(response, { points: points.used, discount: points.discount });
});

const tips = [
  { id: 1, name: { en: 'Thanks', ar: 'شكراً' }, amount: 5 },
  { id: 2, name: { en: 'Well done', ar: 'أحسنت' }, amount: 10 },
  { id: 3, name: { en: 'Wonderful', ar: 'رائع' }, amount: 20 },
];

checkout.post('/driver_tips', (_request, response) => answer(response, tips));

/**
 * Object turns null or a bare value into an object, so that a broken row lacks its fields instead
 * of throwing when they are read. The total returned is what is still due: 0 if points and balance
 * pay for everything.
 */
function create(request: Request, rows: unknown[]) {
  const { id, sums } = placeOrder(
    request,
    rows.map((row) => Object(row) as SentFields),
  );
  return { id, total: sums.due };
}

// A single order is a collection of one, whose row is the body itself.
checkout.post('/orders/create', (request, response) =>
  answer(response, create(request, [request.body])),
);

checkout.post('/orders/collection/create', (request, response) =>
  answer(response, create(request, listIn(request.body.collection))),
);
