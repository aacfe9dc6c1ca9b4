/*
 * Collects the recipient of a gift and leads on to the checkout. The fields and the saving of the
 * address belong to `useRecipient`; this screen holds the two switches and decides what is
 * required. Pressing next checks the fields, saves an address if the recipient is to be called,
 * and opens the checkout with the gift's data added to the route's own. A failure at any step
 * leaves the customer here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { SwitchRow } from '../../components/choices/SwitchRow';
import { FormScroll } from '../../components/fields/FormScroll';
import { Needed } from '../../components/fields/Needed';
import { ShadowTextInput } from '../../components/fields/ShadowTextInput';
import { useMissing } from '../../components/fields/useMissing';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { useBusy } from '../../core/requests/useBusy';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { showWarning } from '../../core/showWarning';
import { myfonts } from '../../core/theme/myfonts';
import { defultStyles, myColors } from '../../core/theme/Theme';
import { openCheckout } from '../openCheckout';
import { useOwnCarts } from '../useOwnCarts';
import { GiftCardRow } from './GiftCardRow';
import { RecipientContact } from './RecipientContact';
import { useRecipient } from './useRecipient';

/** Asks who gets a gift, and whether they are to be called about its delivery. */
export function Gift({ navigation, route: { params } }: ScreenProps<'Gift'>) {
  useTitle(strings('Delivery'));
  useOwnCarts(params.seletctedDepartmentcartItems);
  const recipient = useRecipient();
  const [isAnonymous, setIsAnonymous] = useState(false);
  const [isCalled, setIsCalled] = useState(false);
  // Relies on the order of `missing`: its first entry has to be the one for the name, the rest
  // those of the contact fields.
  const [name, ...whereabouts] = recipient.missing;
  // The name is always required. The contact fields count just while their switch is on, because
  // otherwise they aren't drawn and a mark on them couldn't be seen.
  const [marks, showMissing] = useMissing([name, ...(isCalled ? whereabouts : [])]);

  // `isSaving` drives the button's spinner for as long as this function runs, saving included.
  const [next, isSaving] = useBusy(async () => {
    const missing = showMissing();
    if (missing) return showWarning(missing.text);
    // Undefined has two meanings here: with the switch off no address is wanted, with it on none
    // was obtained. The check below therefore stops only in the second case.
    const address = isCalled ? await recipient.address(isAnonymous) : undefined;
    // The customer may have left meanwhile.
    if ((isCalled && !address) || !navigation.isFocused()) return;
    const gift = {
      selectedGiftAddress: address,
      addressRecipientName: recipient.name,
      isAnonymous,
    };
    // The gift is spread last, so its values replace any of the same name in the params. The
    // address is also passed by itself, and ends up as the selected one in the store, or clears it
    // when undefined.
    openCheckout(navigation, { ...params, ...gift }, address);
  });

  const openCard = () =>
    navigation.navigate('GiftCard', {
      // Without a profile the card shows no picture of its sender.
      profileData: isAnonymous ? undefined : params.profileData,
    });

  return (
    <FormScroll marks={marks} style={defultStyles.containerNew} contentContainerStyle={styles.page}>
      <GiftCardRow title={strings('Gift Card Content')} onPress={openCard} />
      <Text role="heading" style={styles.heading}>
        {strings('Delivery and communication with the recipient')}
      </Text>
      <SwitchRow
        title={strings('send-anonymous')}
        on={isAnonymous}
        onPress={() => setIsAnonymous(!isAnonymous)}
      />
      <Needed name="name">
        <ShadowTextInput {...recipient.nameField} />
      </Needed>
      <SwitchRow
        title={strings('Selecting data from the recipient')}
        on={isCalled}
        expanded={isCalled}
        onPress={() => setIsCalled(!isCalled)}
      />
      {isCalled && <RecipientContact recipient={recipient} />}
      <PrimaryButton title={strings('Next')} loading={isSaving} onPress={next} />
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  heading: {
    padding: 16,
    borderRadius: 8,
    backgroundColor: myColors.gray1,
    fontFamily: myfonts.Medium,
    fontSize: 16,
    color: myColors.textDarkNew,
  },
});
