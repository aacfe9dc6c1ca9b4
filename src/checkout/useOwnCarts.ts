import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useCartOwner } from '../cart/carts';
import type { Navigation } from '../core/routes';
import { useAppSelector } from '../core/store/appStore';

/**
 * For the pages between the cart and the order: they lead back to the cart when another customer has
 * signed in, or the customer is served elsewhere, because neither the carts nor what was chosen hold then.
 */
export function useOwnCarts() {
  const { popToTop } = useNavigation<Navigation>();
  const owner = useCartOwner();
  const branch = useAppSelector(({ address }) => address.currentBranch.id);
  const [begun] = useState({ owner, branch });
  const isElsewhere = owner !== begun.owner || branch !== begun.branch;

  useEffect(() => {
    if (isElsewhere) popToTop();
  }, [isElsewhere, popToTop]);
}
