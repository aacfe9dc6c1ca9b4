import { useEffect, useRef, useState } from 'react';

import type { Failure } from '../core/requests/request';
import { turns } from '../core/requests/turns';
import { useIsInFront } from '../core/routing/useIsInFront';
import { pointOf } from '../location/pointOnMap';
import type { Point } from '../platform/Map';
import { getOrderLocation } from './orderRequests';
import { isSamePoint } from './roadAhead';

const PERIOD = 5000;
/** Three questions without an answer may happen on any road. */
const LONG = 3 * PERIOD;

/** Where the driver of an order is, asked again and again while the customer looks. */
export function useDriverPosition(orderId: number) {
  const isWatched = useIsInFront();
  const [position, setPosition] = useState<Point>();
  const [isAnswered, setIsAnswered] = useState(false);
  const [isLost, setIsLost] = useState(false);
  const heardAt = useRef<number>(undefined);

  useEffect(() => {
    if (!isWatched) return;
    let isLeft = false;
    const takeTurn = turns();
    heardAt.current ??= Date.now();

    const ask = async () => {
      const counts = takeTurn();
      // A refusal is an answer too: this order has no position.
      const refused = ({ body }: Failure) => !isLeft && body && setIsAnswered(true);
      const answer = await getOrderLocation(orderId, undefined, refused);
      if (isLeft || !answer || !counts()) return;
      setIsAnswered(true);
      heardAt.current = Date.now();
      setIsLost(false);
      const next = pointOf(answer.data);
      if (next) setPosition((last) => (last && isSamePoint(last, next) ? last : next));
    };
    ask();
    const timer = setInterval(() => {
      setIsLost(Date.now() - heardAt.current! > LONG);
      ask();
    }, PERIOD);
    return () => {
      isLeft = true;
      clearInterval(timer);
    };
  }, [orderId, isWatched]);

  return {
    /** The last known one. */
    position,
    /** Until the first answer. */
    loading: !isAnswered,
    /**
     * Whether the server has been silent for so long that the driver may be elsewhere. One who was never
     * seen hasn't set out yet.
     */
    isLost: isLost && (!!position || !isAnswered),
  };
}
