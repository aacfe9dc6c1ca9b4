/*
 * First step of a transfer: the customer picks a recent recipient or adds a new one, and goes on
 * to the amount. `useTransferContact` holds the choice for both ways and supplies the props of the
 * button that continues. The recipient then travels to the next screen as a route parameter.
 */
import { StyleSheet, View } from 'react-native';

import { AccountPage } from '../../account/AccountPage';
import { NewRecipient } from '../../account/wallet/NewRecipient';
import { RecentRecipients } from '../../account/wallet/RecentRecipients';
import { useTransferContact } from '../../account/wallet/useTransferContact';
import { ChooseLocationCartDarvo } from '../../components/buttons/ChooseLocationCartDarvo';
import { MainButton } from '../../components/buttons/MainButton';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { myColors } from '../../core/theme/Theme';

/** Who gets money out of the wallet. */
export function ChargeFromWalletDarvo({ navigation }: ScreenProps<'ChargeFromWalletDarvo'>) {
  // `choice` feeds the list, `addParty` takes a new recipient and `button` drives the step
  // onwards, so the three parts share one state.
  const { choice, addParty, button } = useTransferContact({
    goOn: (user) => navigation.navigate('ChargeFromWalletStep2Darvo', { user }),
    unknown: 'Contact is not exist in our records',
  });
  useTitle(strings('Transfer from wallet'));

  return (
    <>
      <AccountPage>
        <RecentRecipients {...choice} />
      </AccountPage>
      <View style={styles.foot}>
        <NewRecipient button={ChooseLocationCartDarvo} onAdd={addParty} />
        <MainButton {...button} />
      </View>
    </>
  );
}

/**
 * The foot stands after the page, not within it, and has its own background and top line.
 */
const styles = StyleSheet.create({
  foot: {
    gap: 12,
    padding: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: myColors.borderLine,
    backgroundColor: myColors.white,
  },
});
