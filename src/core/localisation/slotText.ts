import { joinParts } from './joinParts';
import { isRTL } from './Localization';

/** Times come as "10:00 AM", which Arabic says in words. */
export const timeText = (time: string) =>
  isRTL ? time.replace(/am/gi, 'صباحاً').replace(/pm/gi, 'مساءاً') : time;

/** The hours of a delivery. */
export const slotText = ({ from = '', to = '' }: { from?: string; to?: string } = {}) =>
  joinParts([timeText(from), timeText(to)]);
