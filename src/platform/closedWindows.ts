import { useEffect } from 'react';

import { heldValue } from '../core/heldValue';

/** Counts the windows that were closed. */
export const closedWindows = heldValue(0);

/** The tap that closes a window may be a double one, which would press what lies behind it. */
export function useCountClosing(isVisible: boolean) {
  useEffect(() => {
    if (isVisible) return () => void closedWindows.set(closedWindows.get() + 1);
  }, [isVisible]);
}
