import type { UserRecord } from '../auth/records';
import { ApiClient, otpToken } from '../core/ApiClient';
import { request, type Done } from '../core/request';

export const getProfile = (...done: Done<UserRecord>) =>
  request(ApiClient.get<UserRecord>('user/profile'), ...done);

export const updateToken = (fields: { device_token: string }, ...done: Done<unknown>) =>
  request(ApiClient.post('user/update_token', fields), ...done);

export const updateProfile = (fields: Partial<UserRecord>, ...done: Done<UserRecord>) =>
  request(ApiClient.post<UserRecord>('user/update', fields), ...done);

/** Only this request carries the proof for the new number. */
export const savePhoneNumber = (mobile: string, callingCode: string, ...done: Done<UserRecord>) =>
  request(
    ApiClient.post<UserRecord>(
      'user/update',
      { mobile, country_code: callingCode },
      { headers: { 'otp-token': otpToken(mobile) } },
    ),
    ...done,
  );
