import dayjs from 'dayjs';

import { joinParts } from '../core/localisation/joinParts';
import { timeText } from '../core/localisation/slotText';

/** When an order was placed; empty without a date that can be read. */
export function placedText(createdAt?: string) {
  const placed = dayjs(createdAt ?? null);
  if (!placed.isValid()) return '';
  return joinParts([timeText(placed.format('hh:mm a')), placed.format('DD/MM/YYYY')]);
}
