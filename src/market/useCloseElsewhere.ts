import { useEffect } from 'react';

import { useWhileHere } from '../core/requests/server';
import { useClosePage } from '../core/routing/useClosePage';

/** Closes a later step of an ad on another server, which knows nothing of its categories. */
export function useCloseElsewhere(params: object) {
  const close = useClosePage();
  const isHere = !!useWhileHere(params);
  useEffect(() => {
    if (!isHere) close();
  });
}
