/*
 * Keeps the whole address form in one state object, which the text fields, the map page, the area
 * page and the switches all update through `change`. Pressing the button sends the form with
 * `_addAddress`, and the address that comes back goes to `goOn`. That function first turns down an
 * address that doesn't suit the checkout, then moves the customer if they agree, then gives the
 * address to the order, and last leaves the page. The order matters, as a refused address must
 * touch neither the served place nor the order.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CustomButton } from '../components/buttons/CustomButton';
import { Switch } from '../components/choices/Switch';
import { FormScroll } from '../components/fields/FormScroll';
import { ShadowPhoneInput } from '../components/fields/ShadowPhoneInput';
import { ShadowTextInput } from '../components/fields/ShadowTextInput';
import { useFieldOrder } from '../components/fields/useFieldOrder';
import { HeaderText4 } from '../components/headers/HeaderTexts';
import { Text } from '../components/Text';
import { strings, type TextKey } from '../core/localisation/Localization';
import { ApiClient } from '../core/requests/ApiClient';
import { useBusy } from '../core/requests/useBusy';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { showWarning } from '../core/showWarning';
import { dispatch } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles } from '../core/theme/Theme';
import {
  fieldsOfPlace,
  formOfAddress,
  newAddressForm,
  phoneTyped,
  type AddressForm,
  type AddressType,
} from './addressForm';
import { _addAddress } from './addressRequests';
import { AddressTypeItem } from './AddressTypeItem';
import { CustomInput2 } from './CustomInput2';
import { moveTo } from './moveTo';
import { pointOf } from './pointOnMap';
import type { Address } from './records';
import { useCartQuestion } from './useCartQuestion';

/**
 * The ids are the values of the form's `addressType`, the titles are keys of translations.
 * 'Others' also brings up a field for a type in the customer's own words.
 */
const addressTypes: { id: AddressType; title: TextKey; icon: string }[] = [
  { id: 'Home', title: 'House', icon: 'AddressHomeIcon' },
  { id: 'Work', title: 'Work', icon: 'AddressBuildingNumberIcon' },
  { id: 'Others', title: 'Other', icon: 'LocationIcon' },
];

/**
 * Adds a delivery address or changes one. Once it is saved, the app delivers there, unless the customer
 * rather keeps their carts; one that is added at checkout gets the order.
 */
export function AddNewAdderess({
  navigation,
  route,
}: ScreenProps<'AddNewAdderess' | 'AddressChoose'>) {
  // The page can be opened without parameters, which makes it an empty form for a new address.
  const { addressObj, isGiftAddress, type, from, place } = route.params ?? {};
  // At checkout the map and the area can't be opened by a press, so the place stays the one that
  // the page came with.
  const forCheckout = type === 'Checkout';
  const { askToMove, question } = useCartQuestion();
  // Built once, when the page mounts; parameters that change later don't reset what was typed.
  // Later entries win: the fields of `place` replace those of the address being changed, and
  // `isGiftAddress` comes last, so the parameter decides even when it is undefined.
  const [form, setForm] = useState<AddressForm>(() => ({
    ...(addressObj ? formOfAddress(addressObj) : newAddressForm()),
    ...(place && fieldsOfPlace(place)),
    isGiftAddress,
  }));
  // Merges into the latest state instead of the form of one render. The map and area pages hold on
  // to a callback from an earlier render, and without this their answer would undo changes made
  // since.
  const change = (fields: Partial<AddressForm>) => setForm((held) => ({ ...held, ...fields }));
  useTitle(strings(addressObj ? 'EditAddress' : 'Add a new location'));

  // The map begins at the place chosen in the form, or else at that of the address being changed.
  // With neither, it gets no default region.
  const openMap = () =>
    navigation.push('GetLoactionFromMap', {
      defaultRegion: pointOf(form.selectedRegion) ?? pointOf(addressObj),
      type,
      // Replaces only the fields that belong to the place, so a name or phone number already typed
      // stays.
      onSave: (found) => change(fieldsOfPlace(found)),
    });
  // A new address without a place begins on the map. An effect event reads the parameters without
  // making them dependencies of the effect below.
  const startOnMap = useEffectEvent(() => {
    if (!addressObj && !place) openMap();
  });
  // The empty list ties this to mounting. Whoever returns from the map without a choice finds the
  // form, not the map again.
  useEffect(() => startOnMap(), []);

  const chooseArea = () =>
    navigation.navigate('ChooseArea', {
      emirate: form.currentEmirate,
      country: form.country,
      // Only the area changes here; the emirate and country that were passed along stay as they
      // are.
      onSelectArea: (area) => change({ addressRegion: area }),
    });

  // Takes the address as `_addAddress` returned it, not the form, because the id and the branch
  // are needed here.
  const goOn = async (address: Address) => {
    // A changed address is not given to the order here, even at checkout; only an added one is.
    const isForOrder = forCheckout && !addressObj;
    // The order stays with the branch in use: with branch 1, an address of branch 2 gets the
    // warning and the page closes. An address without a branch is turned down as well. It has been
    // saved by then, but neither the order nor the served place changes.
    if (isForOrder && address.branch?.id !== ApiClient.getBranchId()) {
      showWarning(strings('You cannot use different area for checkout'));
      return navigation.goBack();
    }
    // Whoever has just signed in is served nowhere yet.
    const isFirst = route.name === 'AddressChoose';
    // Nobody is served where their gifts go.
    if (!isGiftAddress && (isFirst || (await askToMove(address, form.country)))) {
      // `addressObj` is the address before the change, undefined for a new one. If `askToMove`
      // gives false or undefined, this is skipped, but the page still closes, since the address
      // itself is saved.
      moveTo(address, form.country, addressObj);
    }
    // This holds for gifts too: the order goes to the gift's address while the customer stays
    // served at their own.
    if (isForOrder) {
      dispatch({ type: CartActionTypes.SET_ADDRESS, data: address });
      // Past the list, if it has led here: the address would have to be looked for there.
      const isListed = navigation.getState().routes.some(({ name }) => name === 'SavedAddresses');
      // Two pages are this form and the list under it. From checkout, list, form, `pop(2)` lands
      // on the checkout; without the list, `pop(1)` does.
      navigation.pop(isListed ? 2 : 1);
    } else if (from === 'ChangeDelivery') navigation.popToTop();
    else navigation.goBack();
  };
  // If no address comes back, the form stays open with everything typed. `goOn` is awaited, so the
  // question about the carts is part of the same busy run.
  const [save, saving] = useBusy(async () => {
    const address = await _addAddress(form);
    if (address) await goOn(address);
  });

  // The names stand in the order of the fields on the page. The emirate and the area are left out,
  // as they can't be typed into.
  const inOrder = useFieldOrder(
    'name',
    'street',
    'building',
    'apartmentNum',
    'addtionNotes',
    'phone',
  );
  // Ties a text field to the form entry of the same name. Its parameter type comes from `inOrder`,
  // so a name missing from the list above doesn't compile.
  const field = (name: Parameters<typeof inOrder>[0]) => ({
    ...inOrder(name),
    value: form[name],
    // The phone field sets its own `onChangeText` after spreading these props, and so replaces
    // this one: its text has to pass through `phoneTyped`.
    onChangeText: (text: string) => change({ [name]: text }),
  });

  return (
    <SafeAreaView edges={['top', 'bottom']} style={defultStyles.containerNew}>
      <FormScroll contentContainerStyle={styles.page}>
        {form.address ? (
          <View>
            <Text style={styles.label}>{strings('location from the map')}</Text>
            <HeaderText4
              text={form.address}
              onPress={forCheckout ? undefined : openMap}
              style={styles.place}
            />
          </View>
        ) : (
          <CustomInput2
            title={strings('Determine your location from the map')}
            onPress={forCheckout ? undefined : openMap}
          />
        )}

        <ShadowTextInput
          {...field('name')}
          icon="AddressNameIcon"
          placeholder={strings('Adreess name')}
        />
        <ShadowTextInput
          icon="AddressEmirateIcon"
          placeholder={strings('Region')}
          value={form.currentEmirate.name}
          editable={false}
        />
        <ShadowTextInput
          icon="AddressAreaIcon"
          placeholder={strings('Region')}
          value={form.addressRegion.name}
          editable={false}
          onPress={forCheckout ? undefined : chooseArea}
        />
        <ShadowTextInput
          {...field('street')}
          icon="AddressStreetNameIcon"
          placeholder={strings('street')}
        />
        <ShadowTextInput
          {...field('building')}
          icon="AddressBuildingNumberIcon"
          placeholder={strings('BuildingNumber')}
        />
        <ShadowTextInput
          {...field('apartmentNum')}
          icon="AddressAptNumberIcon"
          placeholder={strings('Apartment number')}
          keyboardType="number-pad"
        />
        <ShadowTextInput
          {...field('addtionNotes')}
          textArea
          inputType="Optional"
          placeholder={strings('Additional tips')}
        />
        <ShadowPhoneInput
          {...field('phone')}
          icon="AddressPhoneIcon"
          placeholder={strings('Mobile number')}
          onChangeText={(phone) => change(phoneTyped(form, phone))}
          keyboardType="number-pad"
          returnKeyType="done"
          callingCode={form.callingCode}
          onChangeCallingCode={([callingCode]) => change({ callingCode })}
        />

        <Text role="heading" style={styles.heading}>
          {strings('Address type')}
        </Text>
        <View role="radiogroup" style={styles.types}>
          {addressTypes.map(({ id, title: name, icon }) => (
            <AddressTypeItem
              key={id}
              title={strings(name)}
              iconSvgName={icon}
              checked={form.addressType === id}
              onPress={() => change({ addressType: id })}
            />
          ))}
        </View>
        {form.addressType === 'Others' && (
          <ShadowTextInput
            placeholder={strings('Address type')}
            value={form.otherAdress}
            onChangeText={(otherAdress) => change({ otherAdress })}
          />
        )}

        <View style={styles.default}>
          <Switch
            label={strings('Main address')}
            on={form.isDefault}
            onChange={() => change({ isDefault: !form.isDefault })}
          />
          <Text style={styles.label}>{strings('Main address')}</Text>
        </View>
        <CustomButton
          title={strings(addressObj ? 'EditAddress' : 'add address')}
          loading={saving}
          onPress={save}
        />
      </FormScroll>
      {question}
    </SafeAreaView>
  );
}

/**
 * The chips of the address types wrap onto another row when the screen is too narrow for all
 * three.
 */
const styles = StyleSheet.create({
  page: { gap: 16, padding: 24 },
  label: { fontFamily: myfonts.Regular, fontSize: 14, color: '#262626' },
  place: { alignSelf: 'flex-start' },
  heading: { marginTop: 8, fontFamily: myfonts.Medium, fontSize: 16, color: '#262626' },
  types: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  default: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 8 },
});
