import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { loadCarts, useCarts } from '../cart/carts';
import type { Cart } from '../cart/records';
import { keptPages } from '../core/routing/keptPages';
import type { Navigation } from '../core/routing/routes';
import { useOnReturn } from '../core/routing/useOnReturn';
import { useAppSelector } from '../core/store/appStore';

/**
 * The carts being ordered, with what is in them now. Nothing holds any more once they are gone, another
 * customer has signed in, the customer is served elsewhere or has begun another order: then the way leads
 * back to the cart.
 */
export function useOwnCarts(ordered: readonly Cart[]) {
  const { getState, popToTop } = useNavigation<Navigation>();
  const { carts } = useCarts();
  // Another phone may have changed them.
  useOnReturn(loadCarts);
  const own = carts.filter(({ id }) => ordered.some((cart) => cart.id === id));
  const branch = useAppSelector(({ address }) => address.currentBranch.id);
  const chosenIn = useAppSelector(({ cart }) => cart.chosenIn);
  const [begun] = useState(() => ({ branch, chosenIn, stack: getState().key }));
  const hasBegunAnother = ![begun.chosenIn, begun.stack].includes(chosenIn);
  const isOver = !own.length || branch !== begun.branch || hasBegunAnother;

  // An order on its way holds the page until it has ended.
  const kept = keptPages.useValue();
  useEffect(() => {
    if (isOver) popToTop();
  }, [isOver, kept, popToTop]);
  // Until the page has gone it shows what it showed.
  return own.length ? own : ordered;
}
