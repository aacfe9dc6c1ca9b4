import type { ComponentProps } from 'react';

import { strings } from '../../core/localisation/Localization';
import { CreditRow } from '../CreditRow';
import type { WalletInput } from '../WalletInput';

/** Offers to pay from the wallet, whose balance it names once. */
export const UseWallet = ({
  wallet,
  walletApplied,
  ...choice
}: ComponentProps<typeof WalletInput>) => (
  <CreditRow
    {...choice}
    name={strings('my wallet')}
    text={strings('You have in your wallet')}
    amount={wallet}
    isUsed={walletApplied}
  />
);
