/*
 * Shows the hours of one slot as a card and writes the slot to the carts of the delivery on a tap.
 * A slot that is not available is disabled, though it still shows as checked if it was chosen
 * before.
 */
import { DateAndTimeShadowCard } from '../../cart/delivery/DateAndTimeCards';
import { isSameSlot } from '../../cart/delivery/slotTimes';
import type { DeliverySlot } from '../../cart/records';
import { slotText } from '../../core/localisation/slotText';
import { chooseDelivery, type Delivery } from './useDeliveries';

/** Hours that can be chosen for a delivery, unless they are taken. */
export const DeliveryTime = ({
  delivery: { carts, chosen },
  slot,
  title = slotText(slot),
}: {
  delivery: Delivery;
  slot: DeliverySlot;
  /**
   * Falls back to the hours of the slot, so a caller passes this only for other words.
   */
  title?: string;
}) => (
  <DateAndTimeShadowCard
    type="slot"
    title={title}
    checked={isSameSlot(slot, chosen.selectedTime)}
    disabled={!slot.available}
    onPress={() => chooseDelivery(carts, { selectedTime: slot })}
  />
);
