import { CreditRow, type CreditChoice } from '../CreditRow';
import { strings } from '../../core/localisation/Localization';

interface UseWalletProps extends CreditChoice {
  /** The balance. */
  amount?: number;
  walletApplied: boolean;
}

/** Offers to pay from the wallet. */
export const UseWallet = ({ amount = 0, walletApplied, ...choice }: UseWalletProps) => (
  <CreditRow
    {...choice}
    name={strings('my wallet')}
    text={strings('You have in your wallet')}
    amount={amount}
    isUsed={walletApplied}
  />
);
