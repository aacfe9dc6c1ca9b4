import dayjs from 'dayjs';
import { Router, type Request } from 'express';

import { PaymentMethod } from '../../src/checkout/records';
import type { SampleOrder } from '../orders/order';
import { numberIn } from '../sentFields';
import { digitsIn, isCard } from './cardForm';
import { orderResultPage, paymentPage, unknownPage } from './paymentPages';
import { masked } from './savedCards';

const findOrder = ({ book }: Request, sentId: unknown) =>
  book.orders.find(({ id }) => id === numberIn(sentId));

/** The card that was chosen with the order, if the address of the page still names it. */
const chosenCard = ({ world, query }: Request, { customer, payment }: SampleOrder) =>
  world.cards.find(
    ({ id, customer: owner }) =>
      owner === customer && id === payment.card && id === numberIn(query.card_id),
  );

const addressOf = ({ url }: Request) => new URL(url, 'http://localhost');

/** Charges the card of the form, and keeps it where that is wanted. Tells whether it can be charged. */
function payWithNewCard({ world, body, query }: Request, { customer }: SampleOrder) {
  if (!isCard(body)) return false;

  const number = digitsIn(body.number);
  const card = masked(number);
  const isKept = world.cards.some((one) => one.customer === customer && one.card === card);
  if (query.tokenise === '1' && !isKept) {
    const type = number.startsWith('4') ? 'Credit' : 'Debit';
    world.cards.push({ id: world.newId(), customer, card, type });
  }
  return true;
}

/** The pages on which orders are paid. They open without a session, in a frame or a web view. */
export const payment = Router();

payment.get('/payment', (request, response) => {
  const order = findOrder(request, request.query.order_id);
  response.set('Cache-Control', 'no-store');
  if (!order) response.status(404).send(unknownPage());
  else if (order.state !== 'unpaid') response.send(orderResultPage(order, 'paid'));
  else response.send(paymentPage(order, chosenCard(request, order)));
});

payment.post('/payment', (request, response) => {
  const order = findOrder(request, request.query.order_id);
  if (!order) return void response.status(404).send(unknownPage());
  // Whoever presses twice pays once.
  if (order.state === 'unpaid' && request.body.outcome === 'pay') {
    const isByCard = order.payment.method === PaymentMethod.CreditCard;
    const needsCard = isByCard && !chosenCard(request, order);
    if (!needsCard || payWithNewCard(request, order)) {
      Object.assign(order, { state: 'placed', paid: dayjs() });
    }
  }
  const { search } = addressOf(request);
  response.redirect(303, `${request.baseUrl}/payment/return/${order.id}${search}`);
});

payment.get('/payment/return/:order', (request, response) => {
  const order = findOrder(request, request.params.order);
  response.set('Cache-Control', 'no-store');
  if (!order) return void response.status(404).send(unknownPage());
  if (order.state !== 'unpaid') return void response.send(orderResultPage(order, 'success'));
  const { searchParams } = addressOf(request);
  searchParams.set('order_id', String(order.id));
  response.send(orderResultPage(order, 'failed', `${request.baseUrl}/payment?${searchParams}`));
});
