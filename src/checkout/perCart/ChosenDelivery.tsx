import { DateAndTimeSelectedCard } from '../../cart/delivery/DateAndTimeSelectedCard';
import type { CartDelivery } from '../../cart/records';
import { slotText } from '../../core/localisation/slotText';
import { chosenDay } from './deliveryOffer';

/** What is chosen of the delivery of a cart, once there is a method. */
export const ChosenDelivery = ({ chosen }: { chosen: CartDelivery }) =>
  chosen.shippingMethod && (
    <DateAndTimeSelectedCard
      title={chosen.shippingMethod.name}
      date={chosenDay(chosen)}
      time={slotText(chosen.selectedTime)}
      price={chosen.shippingMethod.price}
    />
  );
