import { useEffect, useEffectEvent, useRef } from 'react';

import type { Cart } from '../cart/records';
import type { Done } from '../core/request';
import { store, useAppSelector } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { useAnswer } from '../core/useAnswer';
import { useLastKnown } from '../core/useLastKnown';
import { availablePoints, getCheckout, GET_PAYMENT_METHODS } from './checkoutRequests';
import { summaryBody, type OrderChoices, type SummaryBody } from './orderBody';
import { dueOf, type CheckoutSummary } from './records';

/** The same choices cost something else once there is more in a cart. */
const getPrice = (body: SummaryBody, _contents: unknown, ...done: Done<CheckoutSummary>) =>
  getCheckout(body, ...done);

/**
 * What the order comes to with everything that is chosen, and how it can be paid. What can be paid with
 * may depend on the price, so it is asked for again with each other one.
 */
export function useOrderPrice(carts: readonly Cart[], choices: OrderChoices) {
  const ids = carts.map(({ id }) => id);
  const contents = carts.map(({ subtotal }) => subtotal);
  const summary = useAnswer(getPrice, summaryBody(carts, choices), contents);
  const payments = useAnswer(GET_PAYMENT_METHODS, ids);
  const points = useAnswer(availablePoints, ids[0]!);

  const due = summary.data && dueOf(summary.data);
  const known = useRef(due);
  const followPrice = useEffectEvent(() => {
    if (due === undefined) return;
    const isOther = known.current !== undefined && due !== known.current;
    known.current = due;
    if (!isOther) return;
    payments.reload();
    points.reload();
  });
  useEffect(() => followPrice(), [due]);

  // A delivery was chosen.
  const loadPayments = useAppSelector(({ session }) => session.loadPayments);
  const followDelivery = useEffectEvent(() => {
    if (!loadPayments) return;
    store.dispatch({ type: SessionActionTypes.LOAD_PAYMENTS, data: false });
    payments.reload();
  });
  useEffect(() => followDelivery(), [loadPayments]);

  // They stay while the next price is on its way.
  const cards = useLastKnown(summary.data?.cards ?? summary.data?.carts[0]?.cards) ?? [];

  return { summary, due, payments, points: points.data, cards };
}
