/*
 * Sums up the delivery chosen for one cart, with prompts where the method or the day is still
 * open. The choice is read from the store under the cart's id, and the card itself writes nothing:
 * a press hands the id and the shop to the sheet.
 */
import { dayLabel } from '../cart/delivery/deliveryDays';
import type { Cart } from '../cart/records';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { slotText } from '../core/localisation/slotText';
import { openSheet } from '../core/routing/sheets';
import { useAppSelector } from '../core/store/appStore';
import { usePrice } from '../core/usePrice';
import { ChoiceCard } from './ChoiceCard';

/** How and when a cart is delivered. It opens the sheet that takes both. */
export function DeliveryCard({ cartId, shop }: { cartId: number; shop: Cart['shop'] }) {
  const price = usePrice();
  const delivery = useAppSelector(({ cart }) => cart.cartDelivery[cartId]) ?? {};
  const { shippingMethod, selectedDay, selectedDate, selectedTime } = delivery;
  // Compared with undefined, so a day of 0 still counts as chosen. A date is only used without a
  // day, and is shown after its label.
  const day =
    selectedDay !== undefined
      ? dayLabel(selectedDay)
      : selectedDate && joinParts([dayLabel(selectedDate), selectedDate], ' ');

  // A method without a price is shown with a price of 0.
  return (
    <ChoiceCard
      icon="DeliveryImg"
      title={shippingMethod?.name ?? strings('Select Delivery Method')}
      isMissing={!shippingMethod}
      end={shippingMethod && price(shippingMethod.price ?? 0, '+')}
      lines={[day ?? strings('Date & Time'), selectedTime && slotText(selectedTime)]}
      onPress={() => openSheet('date-time-picker', { cartId, shop })}
    />
  );
}
