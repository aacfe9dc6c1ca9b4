import type { UserRecord } from '../auth/records';
import { refreshCustomer } from '../auth/session';
import type { Done } from '../core/requests/request';
import { useAnswer } from '../core/requests/useAnswer';
import { useIsInFront } from '../core/routing/useIsInFront';

const refresh = async (...[succeeded, failed]: Done<UserRecord>) => {
  const profile = await refreshCustomer(failed);
  if (profile) succeeded?.(profile);
};

/** Whenever the page comes to the front, it learns what the server now says of the customer. */
export const useFreshCustomer = () => useAnswer(useIsInFront() ? refresh : undefined);
