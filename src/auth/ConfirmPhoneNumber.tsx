/*
 * Takes a phone number, checks its length where that is known, and passes it to the page that
 * verifies it by code. No request is made in this component; the number travels on in the route
 * parameters.
 */
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { CustomInputDarvo } from '../components/fields/CustomInputDarvo';
import { useCountry } from '../core/AppSettings';
import { strings } from '../core/localisation/Localization';
import { alertError } from '../core/messages';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { PageTitle } from './PageTitle';
import { SignInPage } from './SignInPage';
import { usePhoneNumber } from './usePhoneNumber';

/** How many digits a number has, where that is known. */
const lengths: Record<string, number | undefined> = { 971: 9, 968: 8 };

/** Stands before the checkout of customers whose number is not confirmed. */
export function ConfirmPhoneNumber({ navigation, route }: ScreenProps<'ConfirmPhoneNumber'>) {
  const country = useCountry();
  const { mobile, callingCode, field } = usePhoneNumber(country.id, {
    known: route.params?.profileData,
  });
  useTitle(strings('Confirm phone number'));

  // With calling code 971, a number of 8 digits raises the alert and the page stays, while 9
  // digits go on. For a code that is not in `lengths`, `length` is undefined and the check is
  // skipped.
  const next = () => {
    const length = lengths[callingCode];
    if (length && mobile.length !== length) {
      return alertError(strings('Please enter valid phone number'));
    }
    // The calling code is wrapped in an array because the next page reads it back as
    // `callingCode[0]`.
    navigation.navigate('ConfirmPhoneNumberVerify', { phone: mobile, callingCode: [callingCode] });
  };

  return (
    <SignInPage>
      <PageTitle line={strings('ConfirmNumberMsg')} />
      <CustomInputDarvo {...field} iconSvgName="Phone" onSubmitEditing={next} />
      <PrimaryButton title={strings('Next')} onPress={next} />
    </SignInPage>
  );
}
