import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { SwitchRow } from '../../components/choices/SwitchRow';
import { FormScroll } from '../../components/fields/FormScroll';
import { Needed } from '../../components/fields/Needed';
import { ShadowPhoneInput } from '../../components/fields/ShadowPhoneInput';
import { ShadowTextInput } from '../../components/fields/ShadowTextInput';
import { useFieldOrder } from '../../components/fields/useFieldOrder';
import { useMissing } from '../../components/fields/useMissing';
import { Text } from '../../components/Text';
import { useCountry } from '../../core/AppSettings';
import { callingCodeOf } from '../../core/callingCode';
import { strings } from '../../core/localisation/Localization';
import { localNumber } from '../../core/localNumber';
import type { ScreenProps } from '../../core/routes';
import { showWarning } from '../../core/showWarning';
import { useAppSelector } from '../../core/store/appStore';
import { myfonts } from '../../core/theme/myfonts';
import { defultStyles, myColors } from '../../core/theme/Theme';
import { useBusy } from '../../core/useBusy';
import { useTitle } from '../../core/useTitle';
import { openCheckout } from '../openCheckout';
import { useOwnCarts } from '../useOwnCarts';
import { currentGiftCard, writeGiftCard } from './currentGiftCard';
import { GiftAddressEmirate } from './GiftAddressEmirate';
import { GiftCardRow } from './GiftCardRow';
import { useGiftAddress } from './useGiftAddress';

/** Asks who gets a gift, and whether they are to be called about its delivery. */
export function Gift({ navigation, route: { params } }: ScreenProps<'Gift'>) {
  useTitle(strings('Delivery'));
  useOwnCarts(params.seletctedDepartmentcartItems);
  const country = useCountry();
  const inOrder = useFieldOrder('name', 'phone');
  const { addressRecipientName: name = '' } = useAppSelector(currentGiftCard);
  const [isAnonymous, setIsAnonymous] = useState(false);
  const [isCalled, setIsCalled] = useState(false);
  const [phone, setPhone] = useState('');
  const [callingCode = callingCodeOf(country.id), setCallingCode] = useState<string>();
  const [[emirateId, branchId], setPlace] = useState<[emirate?: number, branch?: number]>([]);
  const addressOf = useGiftAddress();

  const recipient = name.trim();
  const mobile = localNumber(phone, callingCode);
  const text = strings('Please fill the missing fields');
  const [marks, showMissing] = useMissing([
    !recipient && { row: 'name', text },
    isCalled && !mobile && { row: 'phone', text },
    isCalled && !emirateId && { row: 'emirate', text },
  ]);

  const [next, isSaving] = useBusy(async () => {
    const missing = showMissing();
    if (missing) return showWarning(missing.text);
    const fields = {
      receiver_name: recipient,
      country_code: callingCode,
      mobile,
      emirate_id: emirateId,
      show_sender_name: isAnonymous ? 0 : 1,
    };
    const address = isCalled ? await addressOf(fields, branchId) : undefined;
    // The customer may have left meanwhile.
    if ((isCalled && !address) || !navigation.isFocused()) return;
    const gift = {
      selectedGiftAddress: address,
      addressRecipientName: recipient,
      isAnonymous,
    };
    openCheckout(navigation, { ...params, ...gift }, address);
  });

  const openCard = () =>
    navigation.navigate('GiftCard', {
      // Without a profile the card shows no picture of its sender.
      profileData: isAnonymous ? undefined : params.profileData,
      recipientName: name.trim(),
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
        <ShadowTextInput
          {...inOrder('name')}
          placeholder={strings('Recipients name')}
          value={name}
          onChangeText={(text) => writeGiftCard({ addressRecipientName: text })}
        />
      </Needed>
      <SwitchRow
        title={strings('Selecting data from the recipient')}
        on={isCalled}
        expanded={isCalled}
        onPress={() => setIsCalled(!isCalled)}
      />
      {isCalled && (
        <>
          <Needed name="phone">
            <ShadowPhoneInput
              {...inOrder('phone')}
              icon="AddressPhoneIcon"
              placeholder={strings('Recipients contact number')}
              keyboardType="phone-pad"
              returnKeyType="done"
              value={phone}
              onChangeText={setPhone}
              callingCode={callingCode}
              onChangeCallingCode={([code]) => setCallingCode(code)}
            />
          </Needed>
          <Text role="heading" style={styles.question}>
            {strings('Please select the Emirate')}
          </Text>
          <Needed name="emirate">
            <GiftAddressEmirate
              selectedEmirate={emirateId}
              selectedBranch={branchId}
              onSelect={(...place) => setPlace(place)}
            />
          </Needed>
        </>
      )}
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
  question: { fontFamily: myfonts.Medium, fontSize: 16, color: myColors.textDarkNew },
});
