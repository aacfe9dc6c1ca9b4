import { getProfile } from '../account/accountRequests';
import type { SavedNumber } from '../components/fields/CustomInputMarket';
import { ApiClient, type Fields } from '../core/ApiClient';
import { removeStored } from '../core/deviceStorage';
import { tellFailure } from '../core/messages';
import { request, requestList, type Done } from '../core/request';
import { signOut } from '../core/signOut';
import { StorageKeys } from '../core/StorageKeys';
import type { CodeChannelFlags } from './codeChannels';
import type { UserRecord } from './records';
import { keepSession, updateCustomer } from './session';

/** The customer as a new session begins. */
export type SignedIn = UserRecord & { token: string };

/** A phone number as code requests name it. */
export type PhoneFields = { mobile: string; calling_code: string };

/** Whoever signs in here may be served somewhere else than the last customer of this device. */
function beginSession(user: SignedIn) {
  keepSession({ user, token: user.token });
  removeStored(StorageKeys.SelectedAddress);
}

export const loginRequest = (fields: Fields, ...[succeeded, failed]: Done<SignedIn>) =>
  request(
    ApiClient.post<SignedIn>('user/login', fields),
    (body) => {
      beginSession(body.data);
      succeeded?.(body);
    },
    tellFailure(failed),
  );

type Registered = SignedIn & CodeChannelFlags;

export const registerRequest = (
  fields: Fields,
  ...[succeeded, failed]: Done<Registered | undefined>
) =>
  request(
    ApiClient.post<Registered | undefined>('user/register', fields),
    (body) => {
      if (body.data) beginSession(body.data);
      succeeded?.(body);
    },
    tellFailure(failed),
  );

/** Confirms the customer's own number. */
export async function verifyCode(
  fields: PhoneFields & { code: string; country_code?: string },
  ...[succeeded, failed]: Done<unknown>
) {
  const confirmed = await request(
    ApiClient.post('user/verify', fields),
    ({ data }) => {
      if (!data) throw new Error('not confirmed');
    },
    tellFailure(failed),
  );
  if (!confirmed) return;
  // The code is spent, so the customer goes on even if the profile can't be loaded.
  await getProfile(
    ({ data }) => updateCustomer(data),
    () => updateCustomer({ is_verified: '1' }),
  );
  succeeded?.(confirmed);
}

// Whoever sends a code tells the customer by which way it failed.

export const sendVerifyCode = (fields: Fields, ...done: Done<unknown>) =>
  request(ApiClient.post('user/verify/resend', fields), ...done);

export const addExtraVerifiedPhone = (fields: Fields, ...done: Done<unknown>) =>
  request(ApiClient.post('user/extra-mobiles/add', fields), ...done);

export const resendExstraPhoneCode = (mobile: string, ...done: Done<unknown>) =>
  request(ApiClient.post('user/extra-mobiles/verify/resend', { mobile }), ...done);

export const FogrotPasswordCode = (fields: Fields, ...done: Done<unknown>) =>
  request(ApiClient.post('user/forget_password/send_code', fields), ...done);

/** The numbers that the customer has confirmed beside the own one. */
export const getVerifiedPhone = (...[succeeded, failed]: Done<SavedNumber[]>) =>
  requestList(ApiClient.get<SavedNumber[]>('user/extra-mobiles'), succeeded, tellFailure(failed));

export const verifyExtraPhone = (
  fields: { mobile: string; code: string },
  ...[succeeded, failed]: Done<unknown>
) => request(ApiClient.post('user/extra-mobiles/verify', fields), succeeded, tellFailure(failed));

export const getOTPModeLists = (
  country: 'uae' | 'oman' | 'saudi',
  ...done: Done<CodeChannelFlags>
) => request(ApiClient.get<CodeChannelFlags>(`otp-settings/${country}`), ...done);

export const FogrotPasswordVerifyCode = (
  fields: PhoneFields & { code: string },
  ...[succeeded, failed]: Done<{ forget_password_token: string }>
) =>
  request(
    ApiClient.post<{ forget_password_token: string }>('user/forget_password/check_code', fields),
    succeeded,
    tellFailure(failed),
  );

export const ResetPasswordRequest = (
  fields: PhoneFields & { forget_token: string; new_password: string },
  ...[succeeded, failed]: Done<unknown>
) =>
  request(
    ApiClient.post('user/forget_password/reset_password', fields),
    succeeded,
    tellFailure(failed),
  );

/** The device forgets the session whatever the server answers. */
export async function logOut() {
  await ApiClient.get('user/logout');
  await signOut();
}
