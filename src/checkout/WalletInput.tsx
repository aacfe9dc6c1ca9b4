import { strings } from '../core/localisation/Localization';
import { CreditRow, type CreditChoice } from './CreditRow';

interface WalletInputProps extends CreditChoice {
  /** Its balance. */
  wallet: number;
  walletApplied: boolean;
}

/** Offers to pay from the wallet. */
export const WalletInput = ({ wallet, walletApplied, ...choice }: WalletInputProps) => (
  <CreditRow
    {...choice}
    name={strings('my wallet')}
    text={strings('You have in your wallet {{wallet}}', { wallet })}
    amount={wallet}
    isUsed={walletApplied}
  />
);
