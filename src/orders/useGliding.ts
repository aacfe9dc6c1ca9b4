import { useEffect, useRef, useState } from 'react';

import { GLIDE, type Point } from '../platform/Map';
import { between, isSamePoint } from './roadAhead';

/** A point that moves to each new place together with the map, which would lag behind a leap. */
export function useGliding(target: Point | undefined) {
  const [shown, setShown] = useState(target);
  const last = useRef(target);

  useEffect(() => {
    if (!target) return;
    const start = last.current ?? target;
    const startedAt = performance.now();
    let frame: number;
    const move = () => {
      const part = (performance.now() - startedAt) / GLIDE;
      const isThere = part >= 1 || isSamePoint(start, target);
      // Ever slower, as the map moves.
      last.current = isThere ? target : between(start, target, part * (2 - part));
      setShown(last.current);
      if (!isThere) frame = requestAnimationFrame(move);
    };
    move();
    return () => cancelAnimationFrame(frame);
  }, [target]);

  return target && shown;
}
