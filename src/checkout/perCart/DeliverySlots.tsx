import { CardGrid } from '../../cart/delivery/CardGrid';
import { DateAndTimeShadowCard } from '../../cart/delivery/DateAndTimeCards';
import { isSameSlot } from '../../cart/delivery/slotTimes';
import { strings } from '../../core/localisation/Localization';
import { slotText } from '../../core/localisation/slotText';
import { SlotsLoaded } from './SlotsLoaded';
import { chooseDelivery, type DeliveryChoiceProps } from './useDeliveries';

/** The times of the chosen day. */
export const DeliverySlots = ({
  delivery: { carts, chosen, offer },
  answer,
}: DeliveryChoiceProps) => (
  <SlotsLoaded slots={offer?.slots} answer={answer}>
    {(slots) => (
      <CardGrid label={strings('Selected Time')}>
        {slots.map((slot) => (
          <DateAndTimeShadowCard
            key={slot.from + slot.to}
            title={slotText(slot)}
            checked={isSameSlot(slot, chosen.selectedTime)}
            disabled={!slot.available}
            onPress={() => chooseDelivery(carts, { selectedTime: slot })}
          />
        ))}
      </CardGrid>
    )}
  </SlotsLoaded>
);
