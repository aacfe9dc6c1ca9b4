/*
 * Leads from a phone number over a one-time code to a new password, one hook for each page. The
 * pages share no state: the route parameters carry the number along, and the token from the code
 * check goes with them to the last page, which sends it back. The code page leaves sending,
 * countdown and checking to useCodeEntry.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { strings } from '../core/localisation/Localization';
import { showError, showSuccess } from '../core/messages';
import { useBusy } from '../core/requests/useBusy';
import type { Navigation, Routes } from '../core/routing/routes';
import { FogrotPasswordCode, FogrotPasswordVerifyCode, ResetPasswordRequest } from './authRequests';
import { useChosenCountry } from './useChosenCountry';
import { useCodeEntry } from './useCodeEntry';
import { useCodeFromSms } from './useCodeFromSms';
import { usePhoneNumber } from './usePhoneNumber';

// The three steps of getting back in without the password, on pages of their own or over the tabs.

export function useForgottenNumber({ inApp = false } = {}) {
  const navigation = useNavigation<Navigation>();
  const country = useChosenCountry();
  const { mobile, callingCode, field } = usePhoneNumber(country?.id, { inApp });

  const next = () => {
    if (!mobile) return showError(strings('Please enter valid phone number'));
    // The calling code travels as country_code here and becomes calling_code on the way to the
    // last page.
    navigation.navigate('ForgotPasswordCode', { country_code: callingCode, phone: mobile });
  };
  return { phoneField: field, next };
}

export function useRecoveryCode(
  { country_code, phone }: Routes['ForgotPasswordCode'],
  { inApp = false } = {},
) {
  const navigation = useNavigation<Navigation>();

  const entry = useCodeEntry({
    send(channel, ...done) {
      // Chosen as sms, the channel goes out as '1' from the pages of their own and as 'sms' over
      // the tabs; with none chosen it stays undefined.
      const number = channel && { sms: '1', whatsapp: '2' }[channel];
      const fields = { country_code, mobile: phone, channel: inApp ? channel : number };
      return FogrotPasswordCode(fields, ...done);
    },
    check: (code) =>
      FogrotPasswordVerifyCode({ mobile: phone, calling_code: country_code, code }, ({ data }) =>
        navigation.navigate('ResetPassword', {
          calling_code: country_code,
          phone,
          forget_token: data.forget_password_token,
        }),
      ),
    checksWhenComplete: inApp,
  });
  // setCode fills the field without checking, unlike type, so a code from a message waits for
  // confirm over the tabs too.
  useCodeFromSms(entry.setCode);
  return entry;
}

export function useNewPassword({ calling_code, phone, forget_token }: Routes['ResetPassword']) {
  const navigation = useNavigation<Navigation>();
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');

  const [submit, busy] = useBusy(async () => {
    if (password !== repeated) {
      return showError(strings("New password and confirm password don't match"));
    }
    const fields = { calling_code, mobile: phone, forget_token, new_password: password };
    // Only a success takes the three recovery pages off the stack; otherwise the entries stay.
    await ResetPasswordRequest(fields, () => {
      showSuccess(strings('Your password has been resetted'));
      navigation.pop(3);
    });
  });
  return {
    passwordField: { value: password, onChangeText: setPassword },
    repeatedField: { value: repeated, onChangeText: setRepeated },
    submit,
    busy,
  };
}
