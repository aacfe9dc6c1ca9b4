import { isRTL, strings } from '../../core/localisation/Localization';
import { slotText } from '../../core/localisation/slotText';
import type { DeliverySlot } from '../records';
import { CardGrid } from './CardGrid';
import { DateTimeTile } from './DateTimeTile';

interface SlotCardsProps {
  slots: readonly DeliverySlot[];
  chosen?: DeliverySlot;
  onChoose: (slot: DeliverySlot) => void;
}

/** Room for the hours in one line; Arabic says morning and afternoon in words. */
const width = isRTL ? 208 : 172;

/** The times of a day, those that are taken as well. */
export const SlotCards = ({ slots, chosen, onChoose }: SlotCardsProps) => (
  <CardGrid label={strings('Delivery Time')} rows={2}>
    {slots.map((slot) => (
      <DateTimeTile
        key={`${slot.from}-${slot.to}`}
        look="card"
        title={strings(slot.available ? 'Available' : 'Not available')}
        describtion={slotText(slot)}
        checked={slot === chosen}
        disabled={!slot.available}
        onPress={() => onChoose(slot)}
        style={{ width }}
      />
    ))}
  </CardGrid>
);
