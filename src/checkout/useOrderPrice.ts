import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { useCustomer } from '../auth/customer';
import { refreshCustomer } from '../auth/session';
import { loadCarts } from '../cart/carts';
import type { Cart } from '../cart/records';
import { cartsSaved } from '../cart/underWay';
import { strings } from '../core/localisation/Localization';
import { tellFailure } from '../core/messages';
import type { Done } from '../core/requests/request';
import { useAnswer, type Answer } from '../core/requests/useAnswer';
import { useLastKnown } from '../core/requests/useLastKnown';
import { showWarning } from '../core/showWarning';
import { availablePoints, getCheckout } from './checkoutRequests';
import { summaryBody, type OrderChoices, type reviewBody, type SummaryBody } from './orderBody';
import { amountsOf, cardsOf, dueOf, type CheckoutSummary } from './records';

/** The same choices cost something else once there is more in a cart. */
const getPrice = (body: SummaryBody, _contents: unknown, ...done: Done<CheckoutSummary>) =>
  getCheckout(body, ...done);

/**
 * What the order comes to with everything that is chosen. The ways to pay it, which the page has asked
 * for, follow the price.
 */
export function useOrderPrice(
  carts: readonly Cart[],
  choices: OrderChoices,
  payments: Pick<Answer<unknown>, 'reload'>,
  bodyOf: typeof summaryBody | typeof reviewBody = summaryBody,
) {
  const ids = carts.map(({ id }) => id);
  const contents = carts.map(({ subtotal }) => subtotal);
  const body = bodyOf(carts, choices);
  const summary = useAnswer(getPrice, body, contents);
  const points = useAnswer(availablePoints, ids[0]!);
  const balance = Number(useCustomer()?.balance ?? 0);
  useEffect(() => void refreshCustomer(), []);

  // What it can be paid with may depend on the price and on the delivery, and the points on the price.
  const due = summary.data && dueOf(summary.data);
  const deliveries = JSON.stringify(
    ids.map((id) => ({ ...choices.cartDelivery[id], selectedSlaughterDay: undefined })),
  );
  const offeredFor = useRef({ due, deliveries });
  const renewOffers = useEffectEvent(() => {
    const before = offeredFor.current;
    offeredFor.current = { due, deliveries };
    const hasNewPrice = before.due !== undefined && due !== before.due;
    if (hasNewPrice || deliveries !== before.deliveries) payments.reload();
    if (hasNewPrice || points.failure) points.reload();
  });
  const isPriced = !summary.loading && !!summary.data;
  // Before the page is drawn: its button would be ready for a moment, and a press then be lost.
  useLayoutEffect(() => {
    if (isPriced) renewOffers();
  }, [isPriced, summary.data, deliveries]);

  // A cart that was ordered on another phone is gone, and with it this page.
  const { failure } = summary;
  useEffect(() => {
    if (failure) loadCarts();
  }, [failure]);

  /** Asks once more before the order, and answers only if the page has shown that price. */
  const confirmPrice = async () => {
    // What reaches a cart later would be ordered unseen.
    await cartsSaved();
    const answer = await getCheckout(body, undefined, tellFailure());
    if (!answer) {
      loadCarts();
      return undefined;
    }
    summary.update(() => answer.data);
    if (summary.data && amountsOf(summary.data) === amountsOf(answer.data)) return answer.data;
    showWarning(strings('The price has changed. Please look at it before you order.'));
    refreshCustomer();
    // Their prices are asked for next, and until then nobody can order.
    await loadCarts();
    return undefined;
  };

  const cards = useLastKnown(summary.data && cardsOf(summary.data)) ?? [];
  return { summary, due, points, balance, cards, confirmPrice };
}
