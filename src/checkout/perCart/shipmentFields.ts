import { convertTimeTo24 } from '../../cart/delivery/slotTimes';
import type { Cart } from '../../cart/records';
import { kindOf } from '../../catalogue/departmentKinds';
import type { OrderDetails } from '../orderBody';

/**
 * What is delivered when, as an order of carts says it that were settled one by one: days count as dates,
 * and times have 24 hours.
 */
export const shipmentFields: NonNullable<OrderDetails['shipmentFields']> = (
  carts,
  chosen,
  department,
) => {
  const row = ({ id }: Cart) => {
    const { shippingMethod, selectedDate, selectedDay, selectedTime } = chosen[id] ?? {};
    return {
      cart_id: id,
      shipping_method_id: shippingMethod?.id,
      date: selectedDate ?? selectedDay,
      time_from: selectedTime && convertTimeTo24(selectedTime.from),
      time_to: selectedTime && convertTimeTo24(selectedTime.to),
    };
  };
  const rows = carts.map(row);
  const { date, ...single } = rows[0]!;
  if (rows.length > 1) return { collection: rows, day: date };
  return { ...single, [kindOf(department) === 'clinic' ? 'day' : 'date']: date };
};
