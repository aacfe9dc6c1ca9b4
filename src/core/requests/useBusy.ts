import { useRef, useState } from 'react';

import { endFailures } from '../failures';

/**
 * An action that ignores a second press until the first has ended, and whether it is running. Whatever
 * pays, orders, saves, sends or deletes goes through it. An ignored press brings nothing.
 */
export function useBusy<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
) {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);

  const run = async (...args: Args): Promise<Result | undefined> => {
    // The state is too late for a second press in the same moment.
    if (running.current) return undefined;
    running.current = true;
    endFailures();
    setBusy(true);
    try {
      return await action(...args);
    } finally {
      running.current = false;
      setBusy(false);
    }
  };
  return [run, busy] as const;
}
