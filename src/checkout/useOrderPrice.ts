import { useEffect, useEffectEvent, useRef } from 'react';

import { loadCarts } from '../cart/carts';
import type { Cart } from '../cart/records';
import type { Done } from '../core/request';
import { useAnswer } from '../core/useAnswer';
import { useLastKnown } from '../core/useLastKnown';
import { availablePoints, getCheckout, GET_PAYMENT_METHODS } from './checkoutRequests';
import { summaryBody, type OrderChoices, type SummaryBody } from './orderBody';
import { dueOf, type CheckoutSummary, type PaymentSettings } from './records';

/** The same choices cost something else once there is more in a cart. */
const getPrice = (body: SummaryBody, _contents: unknown, ...done: Done<CheckoutSummary>) =>
  getCheckout(body, ...done);

/** And what a cart can be paid with depends on its delivery, which the server knows. */
const getPayments = (ids: number[], _deliveries: unknown, ...done: Done<PaymentSettings>) =>
  GET_PAYMENT_METHODS(ids, ...done);

/**
 * What the order comes to with everything that is chosen, and how it can be paid. What can be paid with
 * may depend on the price, so it is asked for again with each other one.
 */
export function useOrderPrice(carts: readonly Cart[], choices: OrderChoices) {
  const ids = carts.map(({ id }) => id);
  const contents = carts.map(({ subtotal }) => subtotal);
  const summary = useAnswer(getPrice, summaryBody(carts, choices), contents);
  const asked = useAnswer(getPayments, ids, choices.cartDelivery);
  // They stay while the next answer is on its way.
  const payments = { ...asked, data: useLastKnown(asked.data) };
  const points = useAnswer(availablePoints, ids[0]!);

  const due = summary.data && dueOf(summary.data);
  const reloadOffers = useEffectEvent(() => {
    payments.reload();
    points.reload();
  });
  const known = useRef(due);
  useEffect(() => {
    if (due === undefined) return;
    if (known.current !== undefined && due !== known.current) reloadOffers();
    known.current = due;
  }, [due]);

  // A cart that was ordered on another phone is gone, and with it this page.
  const { failure } = summary;
  useEffect(() => {
    if (failure) loadCarts();
  }, [failure]);

  const cards = useLastKnown(summary.data?.cards ?? summary.data?.carts[0]?.cards) ?? [];

  return { summary, due, payments, points: points.data, cards };
}
