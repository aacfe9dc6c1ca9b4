import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { loadCarts, useCarts } from '../cart/carts';
import type { Cart } from '../cart/records';
import type { Navigation } from '../core/routes';
import { useAppSelector } from '../core/store/appStore';
import { useOnReturn } from '../core/useOnReturn';

/**
 * The carts being ordered, with what is in them now. Nothing holds any more once they are gone, another
 * customer has signed in or the customer is served elsewhere: then the way leads back to the cart.
 */
export function useOwnCarts(ordered: readonly Cart[]) {
  const { popToTop } = useNavigation<Navigation>();
  const { carts } = useCarts();
  // Another phone may have changed them.
  useOnReturn(loadCarts);
  const own = carts.filter(({ id }) => ordered.some((cart) => cart.id === id));
  const branch = useAppSelector(({ address }) => address.currentBranch.id);
  const [begunIn] = useState(branch);
  const isOver = !own.length || branch !== begunIn;

  useEffect(() => {
    if (isOver) popToTop();
  }, [isOver, popToTop]);
  // Until the page has gone it shows what it showed.
  return own.length ? own : ordered;
}
