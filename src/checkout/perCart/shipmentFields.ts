import { convertTimeTo24 } from '../../cart/delivery/slotTimes';
import type { Cart } from '../../cart/records';
import { kindOf } from '../../catalogue/departmentKinds';
import { currentServer } from '../../core/requests/server';
import type { ShipmentFields } from '../orderBody';

/**
 * What is delivered when, as an order of carts says it that were settled one by one: days count as dates,
 * unless they are those of a sacrifice, and times have 24 hours.
 */
export const shipmentFields: ShipmentFields = (carts, chosen, department) => {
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
  const isCounted = typeof date === 'number';
  if (rows.length > 1) {
    // The market gets a date there as well.
    const hasDay = isCounted || currentServer().kind === 'market';
    return { collection: rows, day: hasDay ? date : undefined };
  }
  const kind = kindOf(department);
  const isDay = kind === 'clinic' || (kind === 'sacrifice' && isCounted);
  return { ...single, [isDay ? 'day' : 'date']: date };
};
