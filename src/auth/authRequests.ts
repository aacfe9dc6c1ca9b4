import { cartsSaved } from '../cart/underWay';
import type { SavedNumber } from '../components/fields/CustomInputMarket';
import { after } from '../core/after';
import { tellFailure } from '../core/messages';
import { ApiClient, otpToken, type Fields, type Options } from '../core/requests/ApiClient';
import { path } from '../core/requests/path';
import { anything, list, maybe, needed, record, text, textOrNone } from '../core/requests/readers';
import { isInDoubt, okOrCreated, request, type Done, type Failure } from '../core/requests/request';
import { forgetAddress } from '../location/servedPlace';
import { CodeChannelFlags } from './codeChannels';
import { currentCustomer } from './customer';
import { UserRecord } from './records';
import { keepSession, refreshCustomer, signOut, updateCustomer } from './session';

export const postToAccounts = (where: string, fields: Fields) =>
  ApiClient.post(where, fields, ApiClient.ofAccounts());

/** The customer as a new session begins. */
export type SignedIn = UserRecord & { token: string };
export const SignedIn = record<SignedIn>({ ...UserRecord.fields, token: needed(text) });

/** A phone number as code requests name it. */
export type PhoneFields = { mobile: string; calling_code: string };

/** Whoever signs in here may be served somewhere else than the last customer of this device. */
function beginSession(user: SignedIn) {
  keepSession({ user, token: user.token });
  forgetAddress();
}

export const loginRequest = (fields: Fields, ...[succeeded, failed]: Done<SignedIn>) =>
  request(
    postToAccounts('user/login', fields),
    SignedIn,
    (body) => {
      beginSession(body.data);
      succeeded?.(body);
    },
    tellFailure(failed),
    okOrCreated,
  );

type Registered = SignedIn & CodeChannelFlags;
const Registered = record<Registered>({ ...SignedIn.fields, ...CodeChannelFlags.fields });

export const registerRequest = (
  fields: Fields,
  ...[succeeded, failed]: Done<Registered | undefined>
) =>
  request(
    postToAccounts('user/register', fields),
    maybe(Registered),
    (body) => {
      if (body.data) beginSession(body.data);
      succeeded?.(body);
    },
    tellFailure(failed),
    okOrCreated,
  );

async function isConfirmed() {
  await refreshCustomer();
  return !!currentCustomer()?.is_verified;
}

/** Confirms the customer's own number. The options say where, if not at the server in force. */
export async function verifyCode(
  fields: PhoneFields & { code: string; country_code?: string },
  options?: Options,
  ...[succeeded, failed]: Done
) {
  let failure: Failure = {};
  const answer = await request(
    ApiClient.post('user/verify', fields, options),
    needed(anything),
    undefined,
    (reason) => void (failure = reason),
    okOrCreated,
  );
  // The code is spent, so the customer goes on even if the profile can't be loaded.
  if (answer) await refreshCustomer(() => updateCustomer({ is_verified: true }));
  // It may be spent without an answer. Then the profile knows.
  else if (!isInDoubt(failure) || !(await isConfirmed())) {
    tellFailure(failed)(failure);
    return undefined;
  }
  const confirmed = answer ?? { data: undefined };
  succeeded?.(confirmed);
  return confirmed;
}

// Whoever sends a code tells the customer by which way it failed.

export const sendVerifyCode = (fields: Fields, options?: Options, ...[succeeded, failed]: Done) =>
  request(
    ApiClient.post('user/verify/resend', fields, options),
    anything,
    succeeded,
    failed,
    okOrCreated,
  );

export const addExtraVerifiedPhone = (fields: Fields, ...done: Done) =>
  request(ApiClient.post('user/extra-mobiles/add', fields), anything, ...done);

export const resendExstraPhoneCode = (mobile: string, ...done: Done) =>
  request(ApiClient.post('user/extra-mobiles/verify/resend', { mobile }), anything, ...done);

export const FogrotPasswordCode = (fields: Fields, ...[succeeded, failed]: Done) =>
  request(
    postToAccounts('user/forget_password/send_code', fields),
    anything,
    succeeded,
    failed,
    okOrCreated,
  );

/** The numbers that the customer has confirmed beside the own one. */
export const getVerifiedPhone = (...[succeeded, failed]: Done<SavedNumber[]>) =>
  request(
    ApiClient.get('user/extra-mobiles'),
    list(record<SavedNumber>({ mobile: text, calling_code: textOrNone, country_code: textOrNone })),
    succeeded,
    tellFailure(failed),
  );

export const verifyExtraPhone = (
  fields: { mobile: string; code: string },
  ...[succeeded, failed]: Done
) =>
  request(
    ApiClient.post('user/extra-mobiles/verify', fields),
    anything,
    succeeded,
    tellFailure(failed),
  );

export const getOTPModeLists = (
  country: 'uae' | 'oman' | 'saudi',
  ...done: Done<CodeChannelFlags>
) =>
  request(
    ApiClient.get(path`otp-settings/${country}`, ApiClient.ofAccounts()),
    CodeChannelFlags,
    ...done,
  );

/** Only this request carries the proof for the new number. */
export const savePhoneNumber = (mobile: string, callingCode: string, ...done: Done) =>
  request(
    ApiClient.post(
      'user/update',
      { mobile, country_code: callingCode },
      { ...ApiClient.ofAccounts(), headers: { 'otp-token': otpToken(mobile) } },
    ),
    anything,
    ...done,
  );

/** The right to set a new password. */
interface PasswordToken {
  forget_password_token: string;
}

export const FogrotPasswordVerifyCode = (
  fields: PhoneFields & { code: string },
  ...[succeeded, failed]: Done<PasswordToken>
) =>
  request(
    postToAccounts('user/forget_password/check_code', fields),
    record<PasswordToken>({ forget_password_token: needed(text) }),
    succeeded,
    tellFailure(failed),
    okOrCreated,
  );

export const ResetPasswordRequest = (
  fields: PhoneFields & { forget_token: string; new_password: string },
  ...[succeeded, failed]: Done
) =>
  request(
    postToAccounts('user/forget_password/reset_password', fields),
    anything,
    succeeded,
    tellFailure(failed),
    okOrCreated,
  );

/** The device forgets the session whatever the server answers, and whether it does. */
export async function logOut() {
  await cartsSaved();
  await Promise.race([ApiClient.get('user/logout', ApiClient.ofAccounts()), after(3000)]);
  await signOut();
}
