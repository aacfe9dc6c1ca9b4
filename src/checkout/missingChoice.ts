import type { Cart, CartDelivery } from '../cart/records';
import { kindOf } from '../catalogue/departmentKinds';
import type { Department } from '../catalogue/records';
import type { Missing } from '../components/fields/useMissing';
import { strings } from '../core/localisation/Localization';
import type { OrderChoices } from './orderBody';

/** Donations go nowhere. */
export const needsPlace = (department?: Pick<Department, 'id'>) =>
  kindOf(department) !== 'donation';

/** What comes within 30 minutes comes at once. */
export const needsDelivery = (department?: Pick<Department, 'id'>) =>
  !['donation', 'thirtyMinutes'].includes(kindOf(department) ?? '');

/**
 * Whether a gift card goes with the order. Where carts of several departments are ordered together, a
 * gift may be among them. The card is written where the delivery is chosen, which some gifts don't need.
 */
export const hasGift = (department: Pick<Department, 'id'>, carts: readonly Cart[]) =>
  carts.some(({ checkout_directly }) => !checkout_directly) &&
  [department, ...carts.map((cart) => cart.department)].some((one) => kindOf(one) === 'gift');

/** Whether it is known how, on which day and when a cart comes. */
export const isScheduled = (chosen: CartDelivery = {}) =>
  !!chosen.shippingMethod && !!(chosen.selectedDate || chosen.selectedDay) && !!chosen.selectedTime;

/** What has to be chosen before the carts of a department can be ordered. */
export function missingChoice(
  department: Pick<Department, 'id'>,
  carts: readonly Cart[],
  { selectedAddress, paymentMethod, cartDelivery }: OrderChoices,
  /** Unknown while no summary is there. */
  total = NaN,
): Missing | undefined {
  if (needsPlace(department) && !selectedAddress) {
    return { row: 'address', text: strings('Please select your delivery address') };
  }
  // Only where there is certainly nothing to pay.
  if (!paymentMethod && !(total <= 0)) {
    return { row: 'payment', text: strings('Please select payment method') };
  }
  if (!needsDelivery(department)) return undefined;

  const undelivered = carts.find(({ id }) => !isScheduled(cartDelivery[id]));
  if (undelivered) {
    const text = strings('Please select delivery date and time');
    return { row: `delivery ${undelivered.id}`, text };
  }
  const unslaughtered =
    kindOf(department) === 'sacrifice' &&
    carts.find(({ id }) => !cartDelivery[id]?.selectedSlaughterDay);
  return unslaughtered
    ? { row: `slaughter ${unslaughtered.id}`, text: strings('Please select slaughter day') }
    : undefined;
}
