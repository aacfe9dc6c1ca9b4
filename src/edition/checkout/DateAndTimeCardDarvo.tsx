import { DateTimeTile, type DateTimeCardProps } from '../../cart/delivery/DateTimeTile';
import { RadioRing } from '../../components/choices/RadioRing';

/** A date, a day or times among those that can be chosen. */
export const DateAndTimeCardDarvo = ({ checked = false, ...card }: DateTimeCardProps) => (
  <DateTimeTile
    type="time"
    {...card}
    look="market"
    checked={checked}
    before={<RadioRing checked={checked} />}
  />
);
