import type { CartDelivery } from '../../cart/records';
import { chosenDay } from '../../checkout/perCart/deliveryOffer';
import { slotText } from '../../core/localisation/slotText';
import { DateAndTimeSelectedCardDarvo } from './DateAndTimeSelectedCardDarvo';

/** What is chosen of the delivery of a cart, once there is a method. */
export const ChosenDelivery = ({ chosen }: { chosen: CartDelivery }) =>
  chosen.shippingMethod && (
    <DateAndTimeSelectedCardDarvo
      title={chosen.shippingMethod.name}
      date={chosenDay(chosen)}
      time={slotText(chosen.selectedTime)}
      price={chosen.shippingMethod.price}
    />
  );
