import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Done, Failure } from './request';
import { useOrigin, type Origin } from './server';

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

type Ask<Args extends unknown[], T> =
  ((...args: [...Args, ...Done<T>]) => Promise<unknown>) | undefined;

/**
 * The answer of a request function, asked for at once and whenever the function, its arguments or the
 * server change. Answers that a newer request has overtaken are dropped. Without a function nothing is
 * asked.
 */
export const useAnswer = <Args extends unknown[], T>(ask: Ask<Args, T>, ...args: Args) =>
  useHeldAnswer(useOrigin(), ask, args);

const anywhere = { server: '' };

/** For what every server answers alike to everybody, such as the served countries. */
export const useAnswerOfAny = <Args extends unknown[], T>(ask: Ask<Args, T>, ...args: Args) =>
  useHeldAnswer(anywhere, ask, args);

function useHeldAnswer<Args extends unknown[], T>(
  { server, customer }: Origin,
  ask: Ask<Args, T>,
  args: Args,
) {
  const question = ask && JSON.stringify([server, args]);
  const [held, setHeld] = useState<Held<T> & { question?: string }>({ question, loading: !!ask });
  const latest = useRef(0);
  const last = useRef<{
    ask?: typeof ask;
    question?: string;
    customer?: number;
    isSteady: boolean;
  }>({ isSteady: false });
  /** Whoever has waited for something may mean a former question. */
  const isOutdated = () => question !== last.current.question;

  const load = async (before: Partial<Held<T>>) => {
    if (!ask || isOutdated()) return;
    latest.current += 1;
    const turn = latest.current;
    const take = (change: Partial<Held<T>>) => {
      if (turn === latest.current) setHeld((now) => ({ ...now, ...change, question }));
    };
    take({ ...before, loading: true, failure: undefined });
    await ask(
      ...args,
      ({ data }) => take({ data, loading: false }),
      (failure) => take({ failure, loading: false }),
    );
  };

  const loadAnew = useEffectEvent(() => load({ data: undefined }));
  const reload = useEffectEvent(() => load({}));
  useEffect(() => {
    const { ask: before, question: answered, customer: asker, isSteady } = last.current;
    last.current = { ask, question, customer, isSteady: ask === before };
    // One that is written in place is another one at every drawing, which is no reason to ask again.
    if (question !== answered || (ask !== before && isSteady)) loadAnew();
    // A guest who signs in keeps what is shown until there is more to show.
    else if (customer !== asker) reload();
  });

  // What was asked before is no answer to the present question.
  const { data, failure, loading } = held.question === question ? held : { loading: !!ask };
  return {
    data,
    failure,
    loading,
    reload: () => load({}),
    /** Changes what is shown to what the server has just been told. */
    update(change: (data: T) => T) {
      if (!data || isOutdated()) return;
      // An answer still on its way knows nothing of it.
      latest.current += 1;
      setHeld((now) => ({ ...now, loading: false, data: now.data && change(now.data) }));
    },
  };
}
