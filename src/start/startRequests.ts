/*
 * Sends start-up's question and the report of a clicked push message, pairing each post with the
 * reader for its answer.
 */
import { ApiClient } from '../core/requests/ApiClient';
import { amount, anything, emptyable, flag, record } from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';

interface StartAnswer {
  /** This version must be updated. */
  should_update: boolean;
  /** An order that the customer is to rate. */
  rate_order?: number | string;
  is_ban: boolean;
}
/**
 * Shares the interface's name, so one word serves as both type and reader.
 */
const StartAnswer = emptyable(
  record<StartAnswer>({ should_update: flag, rate_order: amount, is_ban: flag }),
);

interface StartFields {
  app_version: string;
  device_brand: string;
  enabled_notification?: boolean;
}

export const startApp = (fields: StartFields, ...done: Done<StartAnswer>) =>
  request(ApiClient.post('start-app', { ...fields }), StartAnswer, ...done);

/**
 * Passes no callbacks, so start-up goes on whatever becomes of the report.
 */
export const reportClick = (notificationId: string) =>
  request(
    ApiClient.post('user/notifications/clicks', { notification_id: notificationId }),
    anything,
  );
