import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { heldValue } from '../heldValue';
import { bringToFront, routeAround, type Place } from './bringToFront';
import type { Navigation } from './routes';

type Ask = (leave: () => void) => void;

interface KeptPage {
  /** The keys of its route and of those around it. */
  routes: string[];
  show: () => void;
  /** Asks the customer whether to leave it. Without a question it stays until something has ended. */
  ask?: Ask;
}

/** Open pages that a way to another one doesn't close. */
export const keptPages = heldValue<readonly KeptPage[]>([]);

export const isKept = (key: string) => keptPages.get().some(({ routes }) => routes.includes(key));

function keysAround(page: Place): string[] {
  const around = page.getParent();
  const route = around && routeAround(page);
  return route ? [route.key, ...keysAround(around)] : [];
}

/** Keeps the page: a link or a message may lead to another one at any moment. */
export function useKeptPage(isNeeded: boolean, ask?: Ask) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  const pageNow = useEffectEvent((): KeptPage => ({
    routes: [key, ...keysAround(navigation)],
    show: () => void bringToFront(navigation),
    ask,
  }));

  useEffect(() => {
    if (!isNeeded) return;
    const page = pageNow();
    keptPages.set([...keptPages.get(), page]);
    return () => void keptPages.set(keptPages.get().filter((other) => other !== page));
  }, [isNeeded]);
}

/** Shows the page on which something is on its way, if there is one. Tells whether there is. */
export function showBusyPage() {
  const busy = keptPages.get().find(({ ask }) => !ask);
  busy?.show();
  return !!busy;
}

/** For what closes all pages: goes on once the customer has agreed to leave each kept one. */
export function leavePages(goOn: () => void, left: readonly KeptPage[] = []) {
  if (showBusyPage()) return;
  const next = keptPages.get().find((page) => !left.includes(page));
  if (!next) return goOn();
  next.show();
  next.ask?.(() => leavePages(goOn, [...left, next]));
}
