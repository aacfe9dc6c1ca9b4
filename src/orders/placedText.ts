import dayjs from 'dayjs';

import { joinParts } from '../core/localisation/joinParts';
import { timeText } from '../core/localisation/slotText';

/** What is written in another way shows as it came, since nobody knows which of its numbers is the month. */
const isDate = (sent: string) => /^\d{4}-\d\d-\d\d/.test(sent) && dayjs(sent).isValid();

/** The day on which an order was placed. */
export const placedDay = (createdAt = '') =>
  isDate(createdAt) ? dayjs(createdAt).format('DD/MM/YYYY') : createdAt;

/** The same with the hour. */
export const placedText = (createdAt = '') =>
  joinParts([
    isDate(createdAt) && timeText(dayjs(createdAt).format('hh:mm a')),
    placedDay(createdAt),
  ]);
