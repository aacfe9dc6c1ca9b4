import type { Routes } from '../core/routing/routes';
import { isWebAddress } from '../core/webPages';

/** The server's page that takes a payment. The address of the server ends in "api/". */
export function paymentAddress(
  server: string,
  { orderId, addId, cardId, saveCard }: Routes['OnlinePaymentWebView'],
) {
  const subject = orderId
    ? `${server.replace(/api\/$/, '')}payment?order_id=${orderId}`
    : `${server}ads/payment?ad_id=${addId}`;
  return `${subject}&card_id=${cardId ?? ''}&tokenise=${saveCard ? 1 : 0}`;
}

/** Whether a page is the one on which our server, and nobody else, says how the payment of an order went. */
export function isPaymentReturn(server: string, orderId: number | undefined, address: string) {
  if (!orderId || !isWebAddress(address)) return false;
  const { origin, pathname } = new URL(address);
  return (
    origin === new URL(server).origin &&
    new RegExp(`/payment/return/${orderId}(/|$)`).test(pathname)
  );
}
