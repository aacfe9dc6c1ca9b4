import { isRTL } from '../core/localisation/Localization';

/** As many letters as a small disc has room for. */
const MOST = 3;

/** The first letters of a name's words. In Arabic they would join to another word. */
export const initials = (name = '') =>
  name
    .split(' ')
    .flatMap(([first = '']) => first || [])
    .slice(0, MOST)
    .join(isRTL ? '\u200C' : '');
