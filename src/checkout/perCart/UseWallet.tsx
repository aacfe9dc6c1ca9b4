import type { ComponentProps } from 'react';

import { strings } from '../../core/localisation/Localization';
import { WalletInput } from '../WalletInput';

/** Offers to pay from the wallet, whose balance it names once. */
export const UseWallet = (choice: ComponentProps<typeof WalletInput>) => (
  <WalletInput {...choice} text={strings('You have in your wallet')} />
);
