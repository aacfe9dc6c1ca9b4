import { ApiClient } from '../../core/requests/ApiClient';
import { list, needed, record, type Read } from '../../core/requests/readers';
import { request, type Done } from '../../core/requests/request';
import type { DeliveryAddressType } from '../../core/store/DeliveryAddressType';
import { CheckoutSettings, DeliveryPoint } from '../records';

/** One cart, where its delivery goes, and what is chosen of its delivery so far. */
export interface SettingsFields {
  cart_id: number;
  shop_id?: number;
  address_type: DeliveryAddressType;
  address_id?: number;
  delivery_pickup_id?: number;
  shipping_method_id?: number;
  date?: string;
  day?: number;
}

/** When and how a cart can be delivered. A failure with `status` 204 lacks a saved address. */
export const GET_TIMES = (fields: SettingsFields, ...done: Done<CheckoutSettings>) =>
  request(ApiClient.post('checkout/settings', { ...fields }), needed(CheckoutSettings), ...done);

/** Where the sacrifices of an emirate can be picked up. */
export const getDeliveryPoints = (emirateId: number, ...done: Done<DeliveryPoint[]>) =>
  request(
    ApiClient.post('delivery_points', { emirate_id: emirateId }),
    list(DeliveryPoint),
    ...done,
  );

/** What is chosen of the delivery of one cart among those that are settled together. */
export type DeliveryRow = Pick<SettingsFields, 'cart_id' | 'shipping_method_id' | 'date' | 'day'>;

/** The time makes each request another one, so that nothing on the way answers it from memory. */
const newPath = (path: string) => `${path}?time=${Date.now()}`;

const SettingsOfAll = record<{ settings: CheckoutSettings[] }>({
  settings: list(CheckoutSettings),
});
const settingsOfAll: Read<CheckoutSettings[]> = (sent) => {
  const { settings } = SettingsOfAll(sent);
  if (!settings.length) throw new Error('no settings');
  return settings;
};

/** When and how each of these carts can be delivered. A failure with `status` 204 lacks a saved address. */
export const _getCheckoutSettings = (
  rows: readonly DeliveryRow[],
  address_type: DeliveryAddressType,
  delivery_point_id: number | undefined,
  ...done: Done<CheckoutSettings[]>
) =>
  rows.length === 1
    ? request(
        ApiClient.post(newPath('checkout/settings'), {
          ...rows[0],
          address_type,
          delivery_point_id,
        }),
        (sent) => [{ ...needed(CheckoutSettings)(sent), cart_id: rows[0]!.cart_id }],
        ...done,
      )
    : request(
        ApiClient.post(newPath('checkout/settings/multi'), {
          collection: rows.map(({ shipping_method_id = 0, ...row }) => ({
            ...row,
            shipping_method_id,
          })),
          date: rows[0]?.date,
          address_type,
        }),
        settingsOfAll,
        ...done,
      );
