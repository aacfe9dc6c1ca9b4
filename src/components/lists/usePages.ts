import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Failed, Failure } from '../../core/requests/request';
import { useOrigin } from '../../core/requests/server';

export interface Page<Item> {
  items: readonly Item[];
  /** Whether another page follows. */
  hasMore: boolean;
}

/** Brings a page, or tells why it doesn't. */
export type AskPage<Loaded> = (page: number, failed: Failed) => Promise<Loaded | undefined>;

interface PagesOptions<Item, Loaded> {
  /** The first page, where it is there already. */
  first?: Page<Item>;
  /** Where it tells items apart, none shows twice when others join between two pages. */
  keyOf?: (item: Item) => string;
  onLoad?: (page: Loaded, number: number) => void;
  /** Called after every load, failed ones too. */
  onEnd?: () => void;
}

interface Held<Item> extends Page<Item> {
  question: string;
  lastPage: number;
  /** The first page is on its way. */
  loading: boolean;
  /** Why the last load failed. */
  failure?: Failure;
}

/**
 * The items of a question that is answered in pages: the first at once, and each further one when it is
 * asked for. Another question begins anew, and so does another server; answers to the former are dropped.
 */
export function usePages<Item, Loaded extends Page<Item> = Page<Item>>(
  asked: unknown,
  askPage?: AskPage<Loaded>,
  { first, keyOf, onLoad, onEnd }: PagesOptions<Item, Loaded> = {},
) {
  const { server, customer } = useOrigin();
  const question = JSON.stringify([server, asked]);
  const begin = (): Held<Item> => ({
    question,
    items: first?.items ?? [],
    hasMore: first?.hasMore ?? false,
    lastPage: 1,
    loading: !first && !!askPage,
  });
  const [held, setHeld] = useState(begin);
  if (held.question !== question) setHeld(begin());
  const change = (part: Partial<Held<Item>>) => setHeld((now) => ({ ...now, ...part }));

  /** The reload that counts: answers to older ones, and to their further pages, are dropped. */
  const reloads = useRef(0);
  const asking = useRef(false);

  /** Of these items those that do not stand in the others. */
  const without = (others: readonly Item[], items: readonly Item[]) => {
    const keys = new Set(keyOf && others.map(keyOf));
    return keyOf ? items.filter((item) => !keys.has(keyOf(item))) : items;
  };

  async function load(number: number) {
    if (!askPage) return;
    const reload = reloads.current;
    asking.current = true;
    let failure: Failure = {};
    const page = await askPage(number, (why) => (failure = why));
    if (reload !== reloads.current) return;

    asking.current = false;
    if (page) {
      const { items, hasMore } = page;
      const join = (before: readonly Item[]) =>
        number === 1 ? items : [...before, ...without(before, items)];
      setHeld((now) => ({
        ...now,
        items: join(now.items),
        hasMore,
        lastPage: number,
        loading: false,
      }));
      onLoad?.(page, number);
    } else {
      change({ loading: false, failure });
    }
    onEnd?.();
  }

  const reload = ({ emptied = false } = {}) => {
    reloads.current += 1;
    change({ loading: !!askPage, failure: undefined, ...(emptied && { items: [] }) });
    load(1);
  };

  /** Brings what is new or has changed to the front, and leaves the customer's place in the list. */
  const refresh = async () => {
    if (held.loading) return;
    if (!held.items.length || !keyOf) return reload();
    const turn = reloads.current;
    const page = await askPage?.(1, () => {});
    if (!page || turn !== reloads.current) return;
    // After a whole page of new ones nobody knows what lies between.
    if (without(page.items, held.items).length === held.items.length) return reload();
    setHeld((now) => ({ ...now, items: [...page.items, ...without(page.items, now.items)] }));
  };

  /** Puts the same pages in the place of those that are there, once all have come. */
  const renew = async () => {
    if (!askPage) return;
    if (held.loading) return reload();
    reloads.current += 1;
    const turn = reloads.current;
    asking.current = true;
    const numbers = Array.from({ length: held.lastPage }, (_, index) => index + 1);
    const pages = await Promise.all(numbers.map((number) => askPage(number, () => {})));
    if (turn !== reloads.current) return;
    asking.current = false;
    const fresh = pages.filter((page) => page !== undefined);
    if (fresh.length < pages.length) return;
    const items = fresh.flatMap((page) => page.items);
    change({ items, hasMore: fresh.at(-1)!.hasMore, failure: undefined });
  };

  const loadMore = () => {
    if (!held.hasMore || asking.current) return;
    change({ failure: undefined });
    load(held.lastPage + 1);
  };

  const start = useEffectEvent(() => {
    reloads.current += 1;
    asking.current = false;
    if (!first) load(1);
  });
  const onSignIn = useEffectEvent(() => void renew());
  const begun = useRef<{ question?: string; customer?: number }>({});
  useEffect(() => {
    const before = begun.current;
    begun.current = { question, customer };
    if (before.question !== question) start();
    // A guest who signs in keeps what is shown until there is more to show.
    else if (before.customer !== customer) onSignIn();
  }, [question, customer]);

  /** Puts items behind those that are there. */
  const add = (more: readonly Item[]) =>
    setHeld((now) => ({ ...now, items: [...now.items, ...more] }));

  const { loading, failure, hasMore } = held;
  // Without a question nothing else will ever come.
  const items = askPage ? held.items : (first?.items ?? held.items);
  return { items, loading, failure, hasMore, reload, refresh, renew, loadMore, add };
}
