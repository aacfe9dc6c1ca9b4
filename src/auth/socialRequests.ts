/*
 * Signs a customer in through Google, Facebook or Apple in two steps: the kit on the phone brings
 * an account, and the accounts server answers it with a customer and a token. The answer is kept
 * as the session before the caller's callback runs, so the callback finds the customer signed in.
 * socialLogin makes one such function for each kit, and all three share one request.
 */
import { AppConstants } from '../core/AppConstants';
import { tellFailure } from '../core/messages';
import { okOrCreated, request, type Done } from '../core/requests/request';
import { deviceType, systemVersion } from '../platform/device';
import type { SocialAccount, SocialKit } from '../platform/SocialAccount';
import { socialKits } from '../platform/socialKits';
import { postToAccounts, SignedIn } from './authRequests';
import { keepSession } from './session';

type DeviceToken = string | false;

const socialLogin =
  (kit: SocialKit) =>
  async (deviceToken: DeviceToken, ...done: Done<SignedIn>) => {
    // Customers who have closed the service's dialog need not be told.
    const account = await socialKits[kit]().catch((error: Error) =>
      console.warn(`${kit}: ${error.message}`),
    );
    // A dialog that was closed or has failed leaves no account here: nothing is sent, and neither
    // callback is called.
    if (account) await sendDataActionLogin(kit, account, deviceToken, ...done);
  };

/** Signs in with an account of an outside service, or registers it. */
export const googleLogin = socialLogin('google');
export const facebookLogin = socialLogin('facebook');
export const appleLogin = socialLogin('apple');

const sendDataActionLogin = (
  kit: SocialKit,
  { token, id, credential, ...names }: SocialAccount,
  deviceToken: DeviceToken,
  ...[succeeded, failed]: Done<SignedIn>
) =>
  request(
    postToAccounts('user/login/social', {
      social_profile_id: id,
      social_token: token,
      app_version: AppConstants.APP_VERSION,
      social_type: kit,
      device_token: deviceToken,
      first_name: names.first_name,
      last_name: names.last_name,
      email: names.email,
      device_type: deviceType,
      mobile_version: systemVersion,
      appleAuth: credential,
    }),
    SignedIn,
    (body) => {
      keepSession({ user: body.data, token: body.data.token });
      succeeded?.(body);
    },
    tellFailure(failed),
    okOrCreated,
  );
