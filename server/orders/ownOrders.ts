/*
 * Answers what signed-in customers ask about their own orders: the list, a single order, the
 * driver's position and ordering again. Each route starts from the orders of whoever asks, so
 * those of others are never found. Steps aren't stored but worked out on each request, and opening
 * or tracking an order is also what moves its driver on.
 */
import { Router, type Request } from 'express';

import { customerOf, signedIn } from '../account/signedIn';
import { answer } from '../answer';
import { addToCart } from '../cart/sampleCart';
import { pageOf } from '../pages';
import { Refusal } from '../refusal';
import { numberIn } from '../sentFields';
import { driverPosition } from './driver';
import { findOrder, linesIn, partsOf, wholeOrder, type SampleOrder } from './order';
import { entryRecord, orderRecord } from './orderRecord';
import { isExpress, Step, stepNames, stepOf, watch } from './steps';

/** Of whoever asks, the newest first. */
export const ownOrders = (request: Request) =>
  request.book.orders.filter(({ customer }) => customer === customerOf(request)?.id);

/**
 * Somebody else's order is refused just like one that doesn't exist, because the search covers
 * only the caller's own.
 */
function ownOrder(request: Request, sentId: unknown) {
  const order = findOrder(ownOrders(request), numberIn(sentId));
  if (order) return order;
  throw new Refusal({ en: 'This order is not known', ar: 'هذا الطلب غير معروف' });
}

/** Express orders that have not arrived yet. */
export const runningOrders = (request: Request) =>
  ownOrders(request)
    .flatMap(partsOf)
    .filter((part) => part.shipments.some(isExpress) && stepOf(part) === Step.OnTheWay)
    .map((part) => orderRecord(request, part));

const repeatable = (request: Request) =>
  ownOrders(request)
    .map(wholeOrder)
    .filter((whole) => {
      const step = stepOf(whole);
      // Steps are compared by their order in the enum. A whole order is at the step of its slowest
      // cart, so one express cart holds it back until everything has arrived; other paid orders
      // can be repeated at once.
      return step !== Step.Unpaid && !(step < Step.Delivered && whole.shipments.some(isExpress));
    });

/** The newest few, with their present step alone. */
export const ordersToRepeat = (request: Request) =>
  repeatable(request)
    .slice(0, 3)
    .map((whole) => ({
      ...orderRecord(request, whole),
      status: [{ status: stepNames(whole)[stepOf(whole)] }],
    }));

export const orders = Router();
// Has to stand before the routes, as Express runs handlers in the order they were added. Longer
// paths such as /user/repeat-order/add are covered too.
orders.use(
  ['/user/orders', '/user/track-order', '/user/rate-order', '/user/repeat-order'],
  signedIn,
);

orders.get('/user/orders', (request, response) => {
  const { status, page } = request.query;
  // Without a status everything is listed; any status but "previous" means not delivered yet.
  // Filtering comes before paging, so that the page count fits the chosen list.
  const isWanted = (order: SampleOrder) =>
    !status || (stepOf(wholeOrder(order)) === Step.Delivered) === (status === 'previous');
  const { entries, meta } = pageOf(ownOrders(request).filter(isWanted), page, 10);
  answer(
    response,
    entries.map((order) => entryRecord(request, order)),
    { meta },
  );
});

orders.get('/user/orders/:order', (request, response) => {
  const order = ownOrder(request, request.params.order);
  // Comes before the record is made, so that the answer already shows the step this look leads to.
  // The list above doesn't watch, so drivers stand still for it.
  watch(order);
  answer(response, orderRecord(request, order));
});

orders.post('/user/track-order', (request, response) => {
  const order = ownOrder(request, request.body.order_id);
  watch(order);
  answer(response, driverPosition(order) ?? { lat: null, lng: null });
});

// Ratings are accepted but kept nowhere.
orders.post('/user/rate-order', (_request, response) => answer(response, null));

orders.get('/user/repeat-order/list', (request, response) => {
  const { entries, meta } = pageOf(repeatable(request), request.query.page, 10);
  answer(
    response,
    entries.map((order) => orderRecord(request, order)),
    { meta },
  );
});

orders.post('/user/repeat-order/add', (request, response) => {
  for (const { choice, quantity } of linesIn(ownOrder(request, request.body.order_id))) {
    addToCart(request, choice, quantity);
  }
  answer(response, null);
});
