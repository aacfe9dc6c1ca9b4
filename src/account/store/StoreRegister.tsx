/*
 * Collects a merchant's details, checks them and sends them with `registerStore`. Four texts share
 * one state object, `usePhoneNumber` holds the phone number, the registry picture has its own
 * state, and the emirates come from the store, where `ShopEmirates` puts them. `register` stops at
 * the first missing entry; after a success it empties the emirates and lets a window appear that
 * leads home.
 */
import { useIsFocused } from '@react-navigation/native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextLink } from '../../auth/TextLink';
import { usePhoneNumber } from '../../auth/usePhoneNumber';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { CustomInputDarvo } from '../../components/fields/CustomInputDarvo';
import { useFieldOrder } from '../../components/fields/useFieldOrder';
import { SuccessModal } from '../../components/modals/SuccessModal';
import { PngImages } from '../../components/PngImages';
import { useCountry } from '../../core/AppSettings';
import { strings } from '../../core/localisation/Localization';
import { showError, showSuccess, tellFailure } from '../../core/messages';
import { useBusy } from '../../core/requests/useBusy';
import { pages } from '../../core/routing/pages';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { dispatch, useAppSelector } from '../../core/store/appStore';
import { SessionActionTypes } from '../../core/store/SessionActionTypes';
import { myColors } from '../../core/theme/Theme';
import type { PickedPicture } from '../../platform/pictures';
import { AccountPage } from '../AccountPage';
import { PictureField } from '../PictureField';
import { registerStore } from './registerStore';

/**
 * Serves as the starting state and, through `keyof typeof`, as the list of names that `field`
 * accepts. The keys are spread into the request as they stand, so they have to match the fields of
 * `registerStore`.
 */
const noTexts = { name: '', email: '', work_type: '', bio: '' };

/** Merchants ask here for a place among the shops. */
export function StoreRegister({ navigation }: ScreenProps<'StoreRegister'>) {
  // Picked on another screen, hence in the store. Two emirates are shown joined by a comma and
  // sent as `emirate_id[0]` and `emirate_id[1]`.
  const emirates = useAppSelector(({ session }) => session.selectedShopAreas);
  const phone = usePhoneNumber(useCountry().id);
  const [texts, setTexts] = useState(noTexts);
  const [registry, setRegistry] = useState<PickedPicture>();
  const [isRegistered, setIsRegistered] = useState(false);
  // Lets the success window wait while another screen, such as the terms, covers the form.
  const isFocused = useIsFocused();
  useTitle(strings('Register as a store'));

  // The names follow the order of the inputs on the page. The picture and the emirates aren't
  // typed, so they have no place here.
  const inOrder = useFieldOrder('name', 'mobile', 'email', 'work_type', 'bio');
  // Bundles what an input needs for its place in the order with its value and setter. The phone
  // number takes only the first part, as its value comes from `usePhoneNumber`.
  const field = (name: keyof typeof noTexts) => ({
    ...inOrder(name),
    value: texts[name],
    // Builds on the state held at that moment, so a change to one text can't undo a change to
    // another made before the next render.
    onChangeText: (text: string) => setTexts((held) => ({ ...held, [name]: text })),
  });

  // One message at a time: with both the name and the e-mail empty, the customer is told about the
  // name only.
  const [register, busy] = useBusy(async () => {
    const { mobile, callingCode } = phone;
    if (!texts.name) return showError(strings('Please enter company name'));
    if (!mobile) return showError(strings('Please enter your phone number'));
    if (!texts.email) return showError(strings('Please enter your email address'));
    if (!texts.work_type) return showError(strings('Please enter your store type'));
    if (!texts.bio) return showError(strings('Please enter your store details'));
    if (!registry) return showError(strings('Please upload registry paper'));
    const store = { ...texts, mobile, country_code: callingCode };
    // A falsy result ends the attempt with texts, picture and emirates untouched, so the same form
    // can be sent again.
    if (!(await registerStore(store, emirates, registry, undefined, tellFailure()))) return;
    // Comes after the success only, because a failed attempt still needs the emirates. Left in the
    // store, they would turn up in the next registration.
    dispatch({ type: SessionActionTypes.UPDATE_SELECTED_SHOP_AREAS, data: [] });
    setIsRegistered(true);
    // Asks the navigation for the present state, since `isFocused` in this closure is as old as
    // the render that created it. If another screen is in front, this message tells of the
    // success, and the window follows when the form is focused again.
    if (!navigation.isFocused()) showSuccess(strings('ShopRegisterSuccessMsg'));
  });

  // Used for the button and for closing alike, so neither way out of the window returns to a form
  // already sent.
  const finish = () => navigation.navigate(...pages().home());

  return (
    <AccountPage>
      <View style={styles.fields}>
        <CustomInputDarvo
          {...field('name')}
          iconPngName={PngImages.Market}
          placeholder={strings('Company or store name')}
        />
        <CustomInputDarvo {...inOrder('mobile')} {...phone.field} iconPngName={PngImages.Call} />
        <CustomInputDarvo
          {...field('email')}
          iconSvgName="Email"
          placeholder={strings('E-mail')}
          keyboardType="email-address"
        />
        <PictureField
          title={strings('commercial registry image')}
          picture={registry}
          onChoose={setRegistry}
        />
        <CustomInputDarvo
          {...field('work_type')}
          iconPngName={PngImages.CompanyActivity}
          placeholder={strings("The type of company's activity")}
        />
        <CustomInputDarvo
          {...field('bio')}
          iconPngName={PngImages.CompanyProfile}
          placeholder={strings('Company Profile')}
          returnKeyType="done"
        />
        <CustomInputDarvo
          editable={false}
          onPress={() => navigation.navigate('ShopEmirates')}
          iconSvgName="LocationNew"
          placeholder={strings('UAE available for delivery')}
          value={emirates.map(({ name }) => name).join(',')}
          leftComponet={() => <ChevronDown size={20} color={myColors.textPrimary} />}
        />
      </View>
      <TextLink
        text={strings(
          'Your registration of data on the Kalvora application is an implied consent to',
        ).trim()}
        link={strings('Terms and Conditions')}
        onPress={() => navigation.navigate('TermsAndConditions')}
      />
      <PrimaryButton title={strings('registration')} onPress={register} loading={busy} />
      <SuccessModal
        isVisible={isRegistered && isFocused}
        title={strings('ShopRegisterSuccessMsg')}
        rightTitle={strings('Back')}
        rightAction={finish}
        onClose={finish}
      />
    </AccountPage>
  );
}

const styles = StyleSheet.create({ fields: { gap: 4 } });
