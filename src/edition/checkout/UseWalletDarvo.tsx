import { CreditRow, type CreditChoice } from '../../checkout/CreditRow';
import { strings } from '../../core/localisation/Localization';

interface UseWalletDarvoProps extends CreditChoice {
  /** The balance. */
  amount?: number;
  walletApplied: boolean;
}

/** Offers to pay an order of the market from the wallet. */
export const UseWalletDarvo = ({ amount = 0, walletApplied, ...choice }: UseWalletDarvoProps) => (
  <CreditRow
    {...choice}
    name={strings('my wallet')}
    text={strings('You have in your wallet')}
    amount={amount}
    isUsed={walletApplied}
  />
);
