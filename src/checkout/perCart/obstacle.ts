import type { Cart } from '../../cart/records';
import type { Department } from '../../catalogue/records';
import { isScheduled, needsDelivery, needsPlace } from '../missingChoice';
import type { OrderChoices } from '../orderBody';
import { codesOf, PaymentMethod, type CheckoutSummary } from '../records';
import { hasBegun } from './deliveryOffer';

export type Obstacle = 'address' | 'delivery' | 'code' | 'time' | 'ban' | 'instalment';

/** What keeps an order from being placed whose carts were settled one by one. */
export function obstacleTo(
  choices: OrderChoices,
  carts: readonly Cart[],
  department: Pick<Department, 'id'>,
  prices: CheckoutSummary,
  isBanned = false,
): Obstacle | undefined {
  const { selectedAddress, cartDelivery, codes, paymentMethod, installmentOption } = choices;
  // Another phone may have deleted the address, or filled the cart anew.
  const delivered = carts.filter(({ checkout_directly }) => !checkout_directly);
  if (delivered.length && needsPlace(department) && !selectedAddress) return 'address';
  const isSettled = delivered.every(({ id }) => isScheduled(cartDelivery[id]));
  if (needsDelivery(department) && !isSettled) return 'delivery';

  if (codes.length && areRefused(prices)) return 'code';
  if (carts.some(({ id }) => hasBegun(cartDelivery[id] ?? {}))) return 'time';
  if (isBanned) return 'ban';
  const needsInstalment = paymentMethod === PaymentMethod.Tamara && !installmentOption;
  return needsInstalment ? 'instalment' : undefined;
}

/** A code may run out while the page is open. */
function areRefused(prices: CheckoutSummary) {
  const told = codesOf(prices).filter((code) => !!code);
  return told.length > 0 && !told.some(({ exists }) => exists);
}
