import dayjs from 'dayjs';

import { joinParts } from '../core/localisation/joinParts';
import { timeText } from '../core/localisation/slotText';

/** Empty without a date that can be read. */
function formatted(createdAt: string | undefined, format: string) {
  const placed = dayjs(createdAt ?? null);
  return placed.isValid() ? placed.format(format) : '';
}

/** The day on which an order was placed. */
export const placedDay = (createdAt?: string) => formatted(createdAt, 'DD/MM/YYYY');

/** The same with the hour. */
export const placedText = (createdAt?: string) =>
  joinParts([timeText(formatted(createdAt, 'hh:mm a')), placedDay(createdAt)]);
