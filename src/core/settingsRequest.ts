/*
 * Asks the server for its settings and passes the outcome to the given callbacks.
 */
import { ApiClient } from './ApiClient';
import { request, type Done } from './request';
import type { ServerSettings } from './ServerSettings';

export const getSettings = (...done: Done<ServerSettings>) =>
  request(ApiClient.get<ServerSettings>('settings'), ...done);
