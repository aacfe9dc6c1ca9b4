/*
 * Holds the requests of the checkout: prices, payment settings, codes, points, tips and the order
 * itself. Most pair a call of `ApiClient` with a reader and hand the result to callbacks through
 * `request`. Creating an order differs: it returns a promise and sorts the reply into placed,
 * refused or unknown.
 */
import { strings } from '../core/localisation/Localization';
import { ApiClient, type Reply } from '../core/requests/ApiClient';
import { list, needed } from '../core/requests/readers';
import { errorText, isInDoubt, okOrCreated, request, type Done } from '../core/requests/request';
import { uploadFile } from '../platform/uploadFile';
import type { OrderBody, SummaryBody } from './orderBody';
import {
  CheckoutSummary,
  CodeCheck,
  CreatedOrder,
  DriverTipOption,
  PaymentSettings,
  PointsOffer,
  PromoCode,
} from './records';

/**
 * The form of `cart_id` picks the path: an array goes to the one for several carts, even if it
 * holds a single id.
 */
export const getCheckout = (body: SummaryBody, ...done: Done<CheckoutSummary>) =>
  request(
    ApiClient.post(Array.isArray(body.cart_id) ? 'checkout/multi' : 'checkout', { ...body }),
    CheckoutSummary,
    ...done,
  );

export const GET_PAYMENT_METHODS = (cartIds: number[], ...done: Done<PaymentSettings>) =>
  request(
    ApiClient.post('checkout/settings/payment', { cart_id: cartIds }),
    needed(PaymentSettings),
    ...done,
  );

/** Whether a code holds for a cart. */
export const CHECK_PROMOCODE = (cartId: number, promocode: string, ...done: Done<CodeCheck>) =>
  request(
    ApiClient.post('check/promocode', { cart_id: cartId, promocode }),
    needed(CodeCheck),
    ...done,
  );

export const availablePoints = (cartId: number, ...done: Done<PointsOffer>) =>
  request(
    ApiClient.post('available_points_discount', { cart_id: cartId }),
    needed(PointsOffer),
    ...done,
  );

/** The codes on offer, for a cart or in general. */
export const getAvailablePromocodes = (
  cartId?: number,
  ...[succeeded, failed]: Done<PromoCode[]>
) =>
  request(
    ApiClient.post('promocodes', { cart_id: cartId }),
    list(PromoCode),
    succeeded,
    failed,
    okOrCreated,
  );

export const getDriverTips = (...done: Done<DriverTipOption[]>) =>
  request(ApiClient.post('driver_tips'), list(DriverTipOption), ...done);

/** With neither, nobody knows whether the order was placed. */
export interface OrderOutcome {
  order?: CreatedOrder;
  /** Why there is none. */
  refusal?: string;
}

/**
 * `picture` is split off because it describes a local file. The rest of the body is sent in either
 * case.
 */
export async function createOrder({ picture, ...body }: OrderBody): Promise<OrderOutcome> {
  const path = body.collection ? 'orders/collection/create' : 'orders/create';
  // The file is prepared before anything is posted, so if that step rejects, no order has been
  // sent.
  if (!picture) return outcomeOf(await ApiClient.post(path, body));
  // Only a form can carry it.
  const image = await uploadFile(picture.path, picture.mime, picture.name);
  // The sticker is copied with the image added, which keeps its other fields and leaves the
  // caller's body unchanged.
  return outcomeOf(
    await ApiClient.post(
      path,
      { ...body, gift_sticker: { ...body.gift_sticker, image } },
      ApiClient.withFiles,
    ),
  );
}

/**
 * The order of the checks matters, as each relies on those before it having returned.
 */
function outcomeOf({ status, data, error }: Reply): OrderOutcome {
  const failure = { error, body: error ? error.response?.data : data };
  // Comes before the check for an error: a 500 carries one too, and would otherwise be told as a
  // refusal although the order may exist.
  if (isInDoubt(failure)) return {};
  if (error) return { refusal: errorText(failure, 'order-error') };
  if (!okOrCreated.includes(status)) return {};
  // `Number` lets the text '200' pass as well. A body status of 201 or 422 under HTTP 200 is a
  // refusal with the general text.
  if (Number(data.status) !== 200) return { refusal: strings('order-error') };
  try {
    return { order: CreatedOrder(data.data) };
  } catch {
    // The body reported success but couldn't be read as an order. Calling that a refusal could
    // lead the customer to order twice.
    return {};
  }
}
