import { dayLabel } from '../cart/delivery/deliveryDays';
import { strings } from '../core/localisation/Localization';
import { openSheet } from '../core/routing/sheets';
import { useAppSelector } from '../core/store/appStore';
import { ChoiceCard } from './ChoiceCard';

/** The day on which the sacrifice of a cart is slaughtered. It opens the sheet that takes it. */
export function SlaughterCard({ cartId }: { cartId: number }) {
  const day = useAppSelector(({ cart }) => cart.cartDelivery[cartId]?.selectedSlaughterDay);

  return (
    <ChoiceCard
      icon="SlaughterIcon"
      title={strings('Select Slaughter Day')}
      isMissing={day === undefined}
      lines={[day === undefined ? strings('Day') : dayLabel(day)]}
      onPress={() => openSheet('slaughter-day-picker', { cartId })}
    />
  );
}
