import { ApiClient } from '../core/ApiClient';
import { request, type Done } from '../core/request';

interface StartAnswer {
  /** This version must be updated. */
  should_update?: boolean;
  /** An order that the customer is to rate. */
  rate_order?: number | string;
  is_ban?: number | boolean;
}

interface StartFields {
  app_version: string;
  device_brand: string;
  enabled_notification?: boolean;
}

export const startApp = (fields: StartFields, ...done: Done<StartAnswer>) =>
  request(ApiClient.post<StartAnswer>('start-app', { ...fields }), ...done);

export const reportClick = (notificationId: string) =>
  request(ApiClient.post('user/notifications/clicks', { notification_id: notificationId }));
