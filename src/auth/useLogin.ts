/*
 * Gives the account form its sign-in: a password goes to loginRequest, a service has kept the
 * session already, and both leave through end. A login that brings nothing keeps the page open.
 */
import { AppConstants } from '../core/AppConstants';
import { ApiClient } from '../core/requests/ApiClient';
import { openSheet } from '../core/routing/sheets';
import { startApp } from '../start/startRequests';
import { loginRequest } from './authRequests';
import { useSignInEnd, useSignInFlow } from './signInFlow';
import { useAccountForm } from './useAccountForm';

/** Signing in, on a page of its own or over the tabs. */
export function useLogin({ inApp = false } = {}) {
  useSignInFlow();
  const end = useSignInEnd();

  return useAccountForm({
    inApp,

    async send({ country_symbol: _, ...account }) {
      if (!inApp) ApiClient.setOTPToken(account.mobile);
      // The server expects this device type from every phone.
      const signedIn = await loginRequest({ ...account, device_type: 'android' });
      if (!signedIn) return;
      const { device_brand } = account;
      if (!inApp) startApp({ app_version: AppConstants.APP_VERSION, device_brand });
      end();
    },

    signedInWith(service, { mobile }) {
      // A google or apple customer without a number, on the page of its own, is asked for one
      // first; end then waits for onSaved.
      const needsNumber = !mobile && !inApp && service !== 'facebook';
      if (needsNumber) openSheet('ask-phone-number', { onSaved: end });
      else end();
    },
  });
}
