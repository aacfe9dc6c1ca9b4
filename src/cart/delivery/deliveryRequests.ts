import { ApiClient } from '../../core/ApiClient';
import { tellFailure } from '../../core/messages';
import { list, needed, record } from '../../core/readers';
import { request, type Done } from '../../core/request';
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

// No page asks for these yet.

/** What is chosen of the delivery of a cart, or of several at once. */
interface DeliveryChoice {
  addressType?: DeliveryAddressType;
  /** 0 for none. */
  shippingMethodId?: number;
  /** Counts instead of the date. */
  day?: number;
  date?: string;
}

const choiceFields = ({ addressType, shippingMethodId, day, date }: DeliveryChoice) => ({
  day,
  date: day ? undefined : date,
  shipping_method_id: shippingMethodId || undefined,
  address_type: addressType,
});

/** The time makes each request another one, so that nothing on the way answers it from memory. */
const newPath = (path: string) => `${path}?time=${Date.now()}`;

export const getCheckoutSettingsSingle = (
  {
    cartId,
    deliveryPointId,
    ...choice
  }: DeliveryChoice & { cartId: number; deliveryPointId?: number },
  ...[succeeded, failed]: Done<CheckoutSettings>
) =>
  request(
    ApiClient.post(newPath('checkout/settings'), {
      cart_id: cartId,
      ...choiceFields(choice),
      delivery_point_id: deliveryPointId,
    }),
    needed(CheckoutSettings),
    succeeded,
    tellFailure(failed),
  );

/** The settings of each cart. */
interface SettingsOfCarts {
  settings: CheckoutSettings[];
}
const SettingsOfCarts = record<SettingsOfCarts>({ settings: list(CheckoutSettings) });

export const getCheckoutSettingsMulti = (
  {
    collection,
    ...choice
  }: DeliveryChoice & {
    collection: Pick<SettingsFields, 'cart_id' | 'shipping_method_id' | 'day' | 'date'>[];
  },
  ...[succeeded, failed]: Done<SettingsOfCarts>
) =>
  request(
    ApiClient.post(newPath('checkout/settings/multi'), { collection, ...choiceFields(choice) }),
    SettingsOfCarts,
    succeeded,
    tellFailure(failed),
  );
