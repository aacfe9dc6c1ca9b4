import { RadioRing } from '../../components/choices/RadioRing';
import { useIsMarket } from '../../core/AppType';
import { DateTimeTile, type DateTimeCardProps } from './DateTimeTile';

/** A date or times in one line. */
export function DateAndTimeCard(card: DateTimeCardProps) {
  const isMarket = useIsMarket();
  return (
    <DateTimeTile
      type="time"
      {...card}
      look={isMarket ? 'market' : 'row'}
      before={isMarket && <RadioRing checked={!!card.checked} />}
    />
  );
}

/** The same in two lines, with a shadow. */
export const DateAndTimeShadowCard = (card: DateTimeCardProps) => (
  <DateTimeTile type="time" {...card} look={useIsMarket() ? 'market' : 'shadow'} />
);
