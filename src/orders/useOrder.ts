import { useEffect, useEffectEvent } from 'react';

import { useAnswer } from '../core/requests/useAnswer';
import { useIsInFront } from '../core/routing/useIsInFront';
import { useOnReturn } from '../core/routing/useOnReturn';
import { getOrder } from './orderRequests';

const PERIOD = 10_000;

/** An order as it is now: while it is on its way, it is asked for again and again. */
export function useOrder(orderId: number | string) {
  const order = useAnswer(getOrder, orderId);
  useOnReturn(order.reload);

  const isWatched = useIsInFront();
  // Steps without a mark never get one.
  const isOver = !!order.data?.status.every(({ checked }) => checked !== false);
  const askAgain = useEffectEvent(() => {
    // A new question would drop an answer that is slow to come.
    if (!order.loading) order.reload();
  });
  useEffect(() => {
    if (!isWatched || isOver) return;
    const timer = setInterval(() => askAgain(), PERIOD);
    return () => clearInterval(timer);
  }, [isWatched, isOver]);

  return order;
}
