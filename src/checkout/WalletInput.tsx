/*
 * Turns the wallet's balance into a `CreditRow`, passing the props of `CreditChoice` through
 * untouched.
 */
import { strings } from '../core/localisation/Localization';
import { CreditRow, type CreditChoice } from './CreditRow';

interface WalletInputProps extends CreditChoice {
  /** Its balance. */
  wallet: number;
  walletApplied: boolean;
  /**
   * Replaces the sentence that names the balance. An empty text counts as given.
   */
  text?: string;
}

/** Offers to pay from the wallet. */
export const WalletInput = ({
  wallet,
  walletApplied,
  text = strings('You have in your wallet {{wallet}}', { wallet }),
  ...choice
}: WalletInputProps) => (
  <CreditRow
    {...choice}
    name={strings('my wallet')}
    text={text}
    amount={wallet}
    isUsed={walletApplied}
  />
);
