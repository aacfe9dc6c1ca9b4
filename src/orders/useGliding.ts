import { useEffect, useRef, useState } from 'react';

import { GLIDE, type Point } from '../platform/Map';
import { between } from './roadAhead';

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
      const part = Math.min(1, (performance.now() - startedAt) / GLIDE);
      // Ever slower, as the map moves.
      last.current = between(start, target, part * (2 - part));
      setShown(last.current);
      if (part < 1) frame = requestAnimationFrame(move);
    };
    move();
    return () => cancelAnimationFrame(frame);
  }, [target]);

  return shown;
}
