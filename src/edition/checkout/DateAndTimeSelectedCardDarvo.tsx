import {
  DateAndTimeSelectedCard,
  type DateAndTimeSelectedCardProps,
} from '../../cart/delivery/DateAndTimeSelectedCard';

/** What is chosen of the delivery of a market's cart. */
export const DateAndTimeSelectedCardDarvo = (card: DateAndTimeSelectedCardProps) => (
  <DateAndTimeSelectedCard {...card} look="market" />
);
