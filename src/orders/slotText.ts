import { isRTL } from '../core/localisation/Localization';
import type { Order } from './records';

const inArabic = (time: string) => time.replace(/am/gi, 'صباحاً').replace(/pm/gi, 'مساءاً');

/** The hours of a delivery. */
export function slotText({ from = '', to = '' }: NonNullable<Order['time']> = {}) {
  if (!from && !to) return '';
  return isRTL ? `${inArabic(from)} - ${inArabic(to)}` : `${from} - ${to}`;
}
