import { useEffect, useEffectEvent, useState } from 'react';

import { DOUBLE_TAP } from '../core/after';
import { useAnswer } from '../core/requests/useAnswer';
import { useOnReturn } from '../core/routing/useOnReturn';
import { storedHearts } from '../product/useFavourite';
import { getFavourites } from './accountRequests';

/** The products that the customer likes. Their hearts take them out. */
export function useFavourites() {
  const favourites = useAnswer(getFavourites);
  useOnReturn(favourites.reload);

  const changes = storedHearts.useValue();
  const [changesBefore] = useState(changes);
  const reload = useEffectEvent(favourites.reload);
  useEffect(() => {
    if (changes === changesBefore) return;
    // The next product takes the place of the one that leaves.
    const timer = setTimeout(() => reload(), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [changes, changesBefore]);

  return favourites;
}
