/*
 * Adds the names to the account form and sends everything to registerRequest. Where AppSettings
 * allows codes, the customer goes on to VerifyCode with the number and the channel flags of the
 * answer; otherwise, and after an outside service, the sign-in closes through end.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { after } from '../core/after';
import { AppSettings } from '../core/AppSettings';
import { ApiClient } from '../core/requests/ApiClient';
import type { Navigation } from '../core/routing/routes';
import { deviceType } from '../platform/device';
import { registerRequest } from './authRequests';
import { useSignInEnd } from './signInFlow';
import { useAccountForm } from './useAccountForm';

/** Opening an account, on a page of its own or over the tabs. */
export function useRegister({ inApp = false } = {}) {
  const navigation = useNavigation<Navigation>();
  const end = useSignInEnd();
  const [firstName, setFirstName] = useState('');
  const [lastName, setLastName] = useState('');

  const form = useAccountForm({
    inApp,

    async send(account) {
      ApiClient.setOTPToken(account.mobile);
      const registered = await registerRequest({
        ...account,
        device_type: deviceType,
        first_name: firstName,
        last_name: lastName,
      });
      // Without an answer the page stays as it is, with its entries.
      if (!registered) return;

      if (AppSettings.getAllowOTP()) {
        const { mobile, country_code, country_symbol } = account;
        // An answer without data leaves both flags undefined instead of throwing.
        const { sms_otp, whatsapp_otp } = registered.data ?? {};
        const data = { mobile, country_code, country_symbol, sms_otp, whatsapp_otp };
        navigation.navigate('VerifyCode', { prevPage: 'REGISTER', data });
      } else {
        // Over the tabs the page closes at once; on its own it waits first.
        if (!inApp) await after(1000);
        end();
      }
    },

    signedInWith: end,
  });

  return {
    ...form,
    names: {
      first: { value: firstName, onChangeText: setFirstName },
      last: { value: lastName, onChangeText: setLastName },
    },
  };
}
