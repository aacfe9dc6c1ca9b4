/*
 * Lets the customer enter an amount to add to the wallet. One hook supplies the props of both the
 * amount field and the button, which ties what is typed to what the button does; this page adds
 * the market's look and texts.
 */
import { AccountPage } from '../../account/AccountPage';
import { PageHeading } from '../../account/PageHeading';
import { AmountField } from '../../account/wallet/AmountField';
import { useRecharge } from '../../account/wallet/useRecharge';
import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { useTitle } from '../../core/routing/useTitle';
import { usePrice } from '../../core/usePrice';
import { InputFieldDarvo } from './InputFieldDarvo';

/** How much to add to the wallet, in the market. */
export function TransationScreenDarvo() {
  // Spread before the page's own props, so the input, note and style given here take precedence.
  const { field, button } = useRecharge();
  const price = usePrice();
  useTitle(strings('Wallet Charging'));

  // The automatic top margin takes up the free height and pushes the button to the bottom of its
  // column when there is room.
  return (
    <AccountPage>
      <PageHeading>{strings('Enter the recharge amount')}</PageHeading>
      <AmountField
        {...field}
        input={InputFieldDarvo}
        // The page that takes the payment decides what is allowed.
        note={joinParts([strings('The amount allowed for recharge is'), price(1000)], ' ')}
      />
      <CustomButtonDarvo {...button} style={{ marginTop: 'auto', width: '100%' }} />
    </AccountPage>
  );
}
