import { useRef, useState } from 'react';

interface BusyOptions {
  /** Ignores presses this much longer, where something else has moved under the finger meanwhile. */
  rest?: number;
}

/** Longer than the pause within a double tap. */
export const DOUBLE_TAP = 300;

/**
 * An action that ignores a second press until the first has ended, and whether it is running.
 * Whatever pays, orders, saves, sends or deletes goes through it.
 */
export function useBusy<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
  { rest }: BusyOptions = {},
) {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);

  const run = async (...args: Args) => {
    // The state is too late for a second press in the same moment.
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await action(...args);
    } finally {
      const end = () => void (running.current = false);
      if (rest) setTimeout(end, rest);
      else end();
      setBusy(false);
    }
  };
  return [run, busy] as const;
}
