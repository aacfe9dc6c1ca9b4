import { CardGrid } from '../../cart/delivery/CardGrid';
import { strings } from '../../core/localisation/Localization';
import { DeliveryTime } from './DeliveryTime';
import { SlotsLoaded } from './SlotsLoaded';
import type { DeliveryChoiceProps } from './useDeliveries';

/** The times of the chosen day. */
export const DeliverySlots = ({ delivery, answer }: DeliveryChoiceProps) => (
  <SlotsLoaded slots={delivery.offer?.slots} answer={answer}>
    {(slots) => (
      <CardGrid label={strings('Selected Time')}>
        {slots.map((slot) => (
          <DeliveryTime key={slot.from + slot.to} delivery={delivery} slot={slot} />
        ))}
      </CardGrid>
    )}
  </SlotsLoaded>
);
