import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { Place } from './bringToFront';
import type { Navigation } from './routes';

/** Open pages, by the keys of their routes, that a way to another page of their stack doesn't close. */
export const keptPages = new Set<string>();

/** Those in which a page stands. */
function routesAround(page: Place): string[] {
  const around = page.getParent();
  const key = page.getState().key;
  const own = around?.getState().routes.find(({ state }) => state?.key === key);
  return around && own ? [own.key, ...routesAround(around)] : [];
}

/** Keeps the page: a link or a message may lead to another one at any moment. */
export function useKeptPage(isKept: boolean) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  const keysNow = useEffectEvent(() => [key, ...routesAround(navigation)]);

  useEffect(() => {
    if (!isKept) return;
    const keys = keysNow();
    for (const each of keys) keptPages.add(each);
    return () => {
      for (const each of keys) keptPages.delete(each);
    };
  }, [isKept]);
}
