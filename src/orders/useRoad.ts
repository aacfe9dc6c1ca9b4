import { useEffect, useEffectEvent, useState } from 'react';

import { turns } from '../core/requests/turns';
import type { Point } from '../platform/Map';
import { roadBetween } from '../platform/mapServices';
import { isSamePoint, roadAhead } from './roadAhead';

/** Farther from the road, in metres, the driver has taken another one. */
const OFF_ROAD = 60;

/**
 * The road from someone who moves to a place. It is asked for anew only when he has left the last one,
 * because every question costs; that one stays until the answer has come.
 */
export function useRoad(from: Point | undefined, to: Point | undefined) {
  const [found, setFound] = useState<{ road: Point[]; to: Point }>();
  const [takeTurn] = useState(turns);

  const follow = useEffectEvent(() => {
    if (!from || !to) return;
    const isKnown = found && isSamePoint(found.to, to);
    if (isKnown && roadAhead(found.road, from).beside < OFF_ROAD) return;
    const counts = takeTurn();
    roadBetween(from, to).then(
      // It may begin far from him, who has not left it for that.
      (road) => counts() && setFound(road && { road: [from, ...road], to }),
      (error) => console.warn('road:', error.message),
    );
  });
  useEffect(() => follow(), [from, to]);

  return to && found?.road;
}
