import { latinDigits } from './localisation/latinDigits';

/** Phones copy numbers with marks for their direction, which nobody sees. */
const DIRECTION_MARKS = /[\u200E\u200F\u202A-\u202E\u2066-\u2069]/g;

/** With a "+" where a whole number, as it is pasted, has "00" in its place. */
export const internationalNumber = (typed: string) =>
  latinDigits(typed)
    .replace(DIRECTION_MARKS, '')
    .trimStart()
    .replace(/^00(?=(\D*\d){9})/, '+');

/**
 * A phone number as servers keep it, beside its calling code. Digits that look like that code belong to
 * the number unless a "+" stands before them: numbers of Oman may begin with 968 themselves.
 */
export function localNumber(typed: string, callingCode = '') {
  const number = internationalNumber(typed);
  const digits = number.replace(/\D/g, '');
  const code = callingCode.replace(/\D/g, '');
  const hasCode = number.startsWith('+') && digits.startsWith(code);
  return (hasCode ? digits.slice(code.length) : digits).replace(/^0+/, '');
}
