import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Done, Failure } from './request';

interface Held<T> {
  data?: T;
  /** Why the last request failed. What an earlier one brought stays. */
  failure?: Failure;
  loading: boolean;
}

/** What a component needs to show an answer, and to ask again. */
export interface Answer<T> extends Held<T> {
  reload: () => void;
}

/**
 * The answer of a request function, asked for at once and whenever its arguments change. Answers that
 * a newer request has overtaken are dropped. Without a function nothing is asked.
 */
export function useAnswer<Args extends unknown[], T>(
  ask: ((...args: [...Args, ...Done<T>]) => Promise<unknown>) | undefined,
  ...args: Args
) {
  const [answer, setAnswer] = useState<Held<T>>({ loading: !!ask });
  const latest = useRef(0);

  const load = async (held: Partial<Held<T>>) => {
    if (!ask) return;
    latest.current += 1;
    const turn = latest.current;
    const take = (change: Partial<Held<T>>) => {
      if (turn === latest.current) setAnswer((before) => ({ ...before, ...change }));
    };
    take({ ...held, loading: true, failure: undefined });
    await ask(
      ...args,
      ({ data }) => take({ data, loading: false }),
      (failure) => take({ failure, loading: false }),
    );
  };

  const question = JSON.stringify(args);
  const loadAnew = useEffectEvent(() => load({ data: undefined }));
  useEffect(() => void loadAnew(), [question]);

  return {
    ...answer,
    reload: () => load({}),
    /** Changes what is shown to what the server has just been told. */
    update: (change: (data: T) => T) =>
      setAnswer((held) => (held.data ? { ...held, data: change(held.data) } : held)),
  };
}
