import { useCustomer } from '../auth/customer';
import type { Answer } from '../core/requests/useAnswer';
import { useFreshCustomer } from './useFreshCustomer';

/** What the customer has in the wallet, or in points: what is known, and then what the server says. */
export function useCredit(kind: 'balance' | 'points'): Answer<number | string> {
  const data = useCustomer()?.[kind];
  const { failure, reload } = useFreshCustomer();
  // Behind another page nothing is asked, which is no failure.
  return { data, failure, loading: !failure, reload };
}
