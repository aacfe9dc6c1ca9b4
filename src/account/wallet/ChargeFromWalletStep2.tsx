/*
 * Puts the second step of a wallet transfer on one page: the recipient from the route, the amount
 * and the send button. useTransfer holds the state and does the sending, and the parts below draw
 * what it returns.
 */
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import type { ScreenProps } from '../../core/routing/routes';
import { ChosenRecipient } from './ChosenRecipient';
import { StepPage } from './StepPage';
import { TransferAmount } from './TransferAmount';
import { useTransfer } from './useTransfer';

/** How much they get. */
export function ChargeFromWalletStep2({ navigation, route }: ScreenProps<'ChargeFromWalletStep2'>) {
  const { user } = route.params;
  // No limit is passed, so the balance is the upper bound for the amount. Once sent,
  // ChargeComplete takes the place of this step and the one before it.
  const { amount, button } = useTransfer(user, { completeRoute: 'ChargeComplete' });

  return (
    <StepPage>
      <ChosenRecipient user={user} onChange={navigation.goBack} />
      <TransferAmount {...amount} />
      <PrimaryButton {...button} />
    </StepPage>
  );
}
