/*
 * Has a code sent to the number from the route, checks the typed one and leads back past both
 * confirmation pages. `useCodeEntry` keeps the state and gets the two requests as `send` and
 * `check`, while `CodeForm` draws it.
 */
import { useLayoutEffect } from 'react';

import { BackTitle } from '../components/headers/BackTitle';
import { strings } from '../core/localisation/Localization';
import { ApiClient } from '../core/requests/ApiClient';
import type { ScreenProps } from '../core/routing/routes';
import { sendVerifyCode, verifyCode } from './authRequests';
import { CodeForm } from './CodeForm';
import { SignInPage } from './SignInPage';
import { useCodeEntry } from './useCodeEntry';
import { useCodeFromSms } from './useCodeFromSms';

/** Confirms the number that orders are delivered with, and leads back to the cart. */
export function ConfirmPhoneNumberVerify({
  navigation,
  route,
}: ScreenProps<'ConfirmPhoneNumberVerify'>) {
  const { phone: mobile, callingCode } = route.params;
  const number = { mobile, calling_code: callingCode[0] ?? '' };
  // Two pages go at once, this one and the one that asked for the number.
  const backToCart = () => navigation.pop(2);
  // A layout effect sets the header before the screen is painted, so the default back button does
  // not flash up first.
  useLayoutEffect(() => {
    const title = strings('Confirm phone number');
    navigation.setOptions({
      headerLeft: ({ tintColor }) => (
        <BackTitle title={title} color={tintColor} onPress={() => navigation.pop(2)} />
      ),
    });
  }, [navigation]);

  // Both requests call `setOTPToken` with the mobile number beforehand and carry the same
  // `number`, so the code is checked for the number it was sent to.
  const entry = useCodeEntry({
    send(channel, ...done) {
      ApiClient.setOTPToken(mobile);
      return sendVerifyCode({ ...number, channel }, undefined, ...done);
    },
    check(code) {
      ApiClient.setOTPToken(mobile);
      return verifyCode({ ...number, code }, undefined, backToCart);
    },
    delay: 1000,
  });
  useCodeFromSms(entry.setCode);

  return (
    <SignInPage>
      <CodeForm entry={entry} gap={25} />
    </SignInPage>
  );
}
