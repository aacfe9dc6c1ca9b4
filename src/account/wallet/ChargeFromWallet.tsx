/*
 * The first step of a transfer, where a recent recipient is picked or a new one entered.
 * useTransferContact ties the parts together: it supplies the props of the list, the handler for a
 * new party and the props of the button.
 */
import { ChooseLocation } from '../../components/buttons/ChooseLocation';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import type { ScreenProps } from '../../core/routing/routes';
import { NewRecipient } from './NewRecipient';
import { RecentRecipients } from './RecentRecipients';
import { StepPage } from './StepPage';
import { useTransferContact } from './useTransferContact';

/** Who gets money out of the wallet. */
export function ChargeFromWallet({ navigation }: ScreenProps<'ChargeFromWallet'>) {
  const { choice, addParty, button } = useTransferContact({
    // The second step gets the whole user through its route params.
    goOn: (user) => navigation.navigate('ChargeFromWalletStep2', { user }),
    unknown: 'Number is not exist in our records',
  });

  return (
    <StepPage>
      <RecentRecipients {...choice} />
      <NewRecipient button={ChooseLocation} onAdd={addParty} />
      <PrimaryButton {...button} />
    </StepPage>
  );
}
