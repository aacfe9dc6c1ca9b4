import dayjs, { type Dayjs } from 'dayjs';

import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { timeText } from '../core/localisation/slotText';
import { isOwnAd } from './adRules';
import type { ChatThread } from './records';

/** Whom the customer talks with. */
export const otherMember = (
  { ad, sender }: Pick<ChatThread, 'ad' | 'sender'>,
  customer?: { id?: number },
) => (isOwnAd(ad, customer) ? sender : ad.user);

function dayText(day: Dayjs) {
  if (day.isSame(dayjs(), 'day')) return strings('Today');
  return day.add(1, 'day').isSame(dayjs(), 'day') ? strings('Yesterday') : day.format('YYYY-MM-DD');
}

/** When a message was written; empty without a date that can be read. */
export function writtenAtText(date?: string) {
  const written = dayjs(date ?? null);
  if (!written.isValid()) return '';
  return joinParts([dayText(written), timeText(written.format('hh:mm a'))], ' ');
}
