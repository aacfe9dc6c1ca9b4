/*
 * Draws one day as a card that is checked if it matches the delivery's choice. A press stores the
 * date and the day's id together, for all carts of that delivery.
 */
import type { DateChoice } from '../../cart/delivery/deliveryDays';
import { isSameDay } from '../../checkout/perCart/deliveryOffer';
import { chooseDelivery, type Delivery } from '../../checkout/perCart/useDeliveries';
import { DateAndTimeCardDarvo } from './DateAndTimeCardDarvo';

/** A day that can be chosen for a delivery. */
export const DeliveryDay = ({
  delivery: { carts, chosen },
  day: { title, day, id },
}: {
  delivery: Delivery;
  day: DateChoice;
}) => (
  <DateAndTimeCardDarvo
    type="date"
    title={title}
    describtion={title}
    checked={isSameDay({ title, day, id }, chosen)}
    onPress={() => chooseDelivery(carts, { selectedDate: day, selectedDay: id })}
  />
);
