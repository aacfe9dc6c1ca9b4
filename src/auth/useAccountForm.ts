/*
 * Holds the entries that signing in and registering share, and leaves what happens with them to
 * its two callbacks. submit gathers country, number, password and device into an Account for send;
 * signInWith gets the customer from an outside service and hands it to signedInWith. Both go
 * through the same run, so busy covers either way.
 */
import { useState } from 'react';

import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { useBusy } from '../core/requests/useBusy';
import { deviceBrand } from '../platform/device';
import type { SocialKit } from '../platform/SocialAccount';
import type { SignedIn } from './authRequests';
import { deviceToken } from './signInFlow';
import { appleLogin, facebookLogin, googleLogin } from './socialRequests';
import { useChosenCountry } from './useChosenCountry';
import { usePhoneNumber } from './usePhoneNumber';

const services = { google: googleLogin, facebook: facebookLogin, apple: appleLogin };

interface AccountForm {
  inApp: boolean;
  /** Sends what has been entered. */
  send: (account: Account) => Promise<unknown>;
  signedInWith: (service: SocialKit, customer: SignedIn) => void;
}

export interface Account {
  device_token: string | false;
  device_brand: string;
  country_code: string;
  country_symbol: string;
  mobile: string;
  password: string;
}

/** What signing in and registering ask for: a country, a phone number and a password, or a service. */
export function useAccountForm({ inApp, send, signedInWith }: AccountForm) {
  const country = useChosenCountry();
  const { mobile, callingCode, letters, field } = usePhoneNumber(country?.id, { inApp });
  const [password, setPassword] = useState('');
  const [run, busy] = useBusy((action: () => Promise<unknown>) => action());

  const sendAccount = async () => {
    // Without a country nothing is sent. The number and the password aren't checked here.
    if (!country) return showError(`${strings('Region')} ${strings('is required')}`);
    await send({
      device_token: deviceToken(),
      device_brand: deviceBrand,
      country_code: callingCode,
      country_symbol: letters,
      mobile,
      password,
    });
  };

  // signedInWith hangs on the success callback, so a closed dialog doesn't reach it. By then the
  // session is already kept.
  const askService = (service: SocialKit) =>
    services[service](deviceToken(), ({ data }) => signedInWith(service, data));

  return {
    country,
    phoneField: field,
    passwordField: { value: password, onChangeText: setPassword },
    busy,
    submit: () => run(sendAccount),
    signInWith: (service: SocialKit) => run(() => askService(service)),
  };
}
