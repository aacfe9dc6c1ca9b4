import dayjs from 'dayjs';

import { RatingCard, type RatingCardProps } from '../../catalogue/RatingCard';
import { strings } from '../../core/localisation/Localization';

/** What a customer has written of a shop of the market, and how long ago. */
export const RatingCardDarvo = (review: RatingCardProps) => (
  <RatingCard {...review} timeText={ageText} />
);

/** Its whole days. */
function ageText(time?: string) {
  const date = dayjs(time ?? null);
  return date.isValid() ? strings('{{days}}d ago', { days: dayjs().diff(date, 'day') }) : '';
}
