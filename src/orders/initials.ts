import { isRTL } from '../core/localisation/Localization';

/** The first letter of each word of a name. In Arabic they would join to another word. */
export const initials = (name = '') =>
  name
    .split(' ')
    .map(([first = '']) => first)
    .join(isRTL ? '\u200C' : '');
