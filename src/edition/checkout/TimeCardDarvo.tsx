import { DateTimeTile, type DateTimeCardProps } from '../../cart/delivery/DateTimeTile';

/** The times of a delivery beside others. */
export const TimeCardDarvo = (card: Omit<DateTimeCardProps, 'describtion'>) => (
  <DateTimeTile type="time" {...card} look="market" />
);
