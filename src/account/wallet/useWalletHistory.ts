import { useAnswer } from '../../core/requests/useAnswer';
import { useOnReturn } from '../../core/routing/useOnReturn';
import { getBalanceHistory } from '../accountRequests';

/** The latest operations, also after a transfer or a recharge. */
export function useWalletHistory() {
  const history = useAnswer(getBalanceHistory);
  useOnReturn(history.reload);
  return history;
}
