import { useEffect } from 'react';

import { refreshCustomer } from '../auth/session';
import { useIsInFront } from '../core/useIsInFront';

/** Whenever the page comes to the front, it learns what the server now says of the customer. */
export function useFreshCustomer() {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) refreshCustomer();
  }, [isInFront]);
}
