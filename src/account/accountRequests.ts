import type { UserRecord } from '../auth/records';
import { ApiClient } from '../core/ApiClient';
import { request, type Done } from '../core/request';

export const getProfile = (...done: Done<UserRecord>) =>
  request(ApiClient.get<UserRecord>('user/profile'), ...done);

export const updateToken = (fields: { device_token: string }, ...done: Done<unknown>) =>
  request(ApiClient.post('user/update_token', fields), ...done);
