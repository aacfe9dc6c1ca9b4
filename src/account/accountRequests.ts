import { UserRecord } from '../auth/records';
import { ApiClient, otpToken } from '../core/ApiClient';
import { anything } from '../core/readers';
import { request, type Done } from '../core/request';

export const getProfile = (...done: Done<UserRecord>) =>
  request(ApiClient.get('user/profile'), UserRecord, ...done);

export const updateToken = (fields: { device_token: string }, ...done: Done) =>
  request(ApiClient.post('user/update_token', fields), anything, ...done);

export const updateProfile = (fields: Partial<UserRecord>, ...done: Done) =>
  request(ApiClient.post('user/update', fields), anything, ...done);

/** Only this request carries the proof for the new number. */
export const savePhoneNumber = (mobile: string, callingCode: string, ...done: Done) =>
  request(
    ApiClient.post(
      'user/update',
      { mobile, country_code: callingCode },
      { headers: { 'otp-token': otpToken(mobile) } },
    ),
    anything,
    ...done,
  );
