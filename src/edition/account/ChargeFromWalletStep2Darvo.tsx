/*
 * Second step of a transfer: shows the chosen recipient and asks for the amount. `useTransfer`
 * keeps the amount and supplies the note on the limit and the props of the button.
 */
import { AccountPage } from '../../account/AccountPage';
import { ChosenRecipient } from '../../account/wallet/ChosenRecipient';
import { TransferAmount } from '../../account/wallet/TransferAmount';
import { useTransfer } from '../../account/wallet/useTransfer';
import { MainButton } from '../../components/buttons/MainButton';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { ChargeCardDarvo } from './ChargeCardDarvo';
import { InputFieldDarvo } from './InputFieldDarvo';

/** How much they get. */
export function ChargeFromWalletStep2Darvo({
  navigation,
  route,
}: ScreenProps<'ChargeFromWalletStep2Darvo'>) {
  // The screen needs this parameter, which the step before passes on.
  const { user } = route.params;
  // The route named here is the one for a completed transfer. To change the recipient, the card
  // goes back a page, where the choice is made.
  const { amount, limitText, button } = useTransfer(user, {
    completeRoute: 'ChargeCompleteDarvo',
    limit: 1000,
  });
  useTitle(strings('Transfer from wallet'));

  return (
    <AccountPage>
      <ChosenRecipient user={user} card={ChargeCardDarvo} onChange={navigation.goBack} />
      <TransferAmount {...amount} input={InputFieldDarvo} note={limitText} />
      <MainButton {...button} />
    </AccountPage>
  );
}
