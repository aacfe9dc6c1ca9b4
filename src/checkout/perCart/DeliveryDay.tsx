/*
 * Shows one day as a card and, when tapped, writes it to the carts of the delivery through
 * chooseDelivery.
 */
import { DateAndTimeCard } from '../../cart/delivery/DateAndTimeCards';
import type { DateChoice } from '../../cart/delivery/deliveryDays';
import { isSameDay } from './deliveryOffer';
import { chooseDelivery, type Delivery } from './useDeliveries';

/** A day that can be chosen for a delivery. */
export const DeliveryDay = ({
  delivery: { carts, chosen },
  day: { title, day, id },
  onChoose,
}: {
  delivery: Delivery;
  day: DateChoice;
  onChoose?: () => void;
}) => (
  <DateAndTimeCard
    type="date"
    title={title}
    describtion={title}
    checked={isSameDay({ title, day, id }, chosen)}
    onPress={() => {
      // The date and the id go together, so the choice describes one day whichever of them the
      // offer filled; DateTimePanel accepts either.
      chooseDelivery(carts, { selectedDate: day, selectedDay: id });
      onChoose?.();
    }}
  />
);
