import type { Cart } from '../cart/records';
import { kindOf } from '../catalogue/departmentKinds';
import type { Department } from '../catalogue/records';
import type { TextKey } from '../core/localisation/Localization';
import type { OrderChoices } from './orderBody';

/** Donations go nowhere, and what comes within 30 minutes comes at once. */
export const needsDelivery = (department?: Pick<Department, 'id'>) =>
  !['donation', 'thirtyMinutes'].includes(kindOf(department) ?? '');

/** What has to be chosen before the carts of a department can be ordered. */
export function missingChoice(
  department: Pick<Department, 'id'>,
  carts: readonly Cart[],
  { selectedAddress, paymentMethod, cartDelivery }: OrderChoices,
  /** Unknown while no summary is there. */
  total = NaN,
): TextKey | undefined {
  if (kindOf(department) !== 'donation' && !selectedAddress) {
    return 'Please select your delivery address';
  }
  // Only where there is certainly nothing to pay.
  if (!paymentMethod && !(total <= 0)) return 'Please select payment method';
  if (!needsDelivery(department)) return undefined;

  const deliveries = carts.map(({ id }) => cartDelivery[id]);
  const isComplete = deliveries.every(
    (chosen) =>
      chosen?.shippingMethod && (chosen.selectedDate || chosen.selectedDay) && chosen.selectedTime,
  );
  if (!isComplete) return 'Please select delivery date and time';
  const lacksSlaughter = deliveries.some((chosen) => !chosen?.selectedSlaughterDay);
  return kindOf(department) === 'sacrifice' && lacksSlaughter
    ? 'Please select slaughter day'
    : undefined;
}
