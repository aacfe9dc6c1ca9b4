import type { UserRecord } from '../../auth/records';
import { latinDigits } from '../../core/localisation/latinDigits';
import type { TextKey } from '../../core/localisation/Localization';
import { localNumber } from '../../core/localNumber';

/** With or without the zero or the calling code before it. */
export const isOwnNumber = (mobile: string, { mobile: own, country_code }: UserRecord) =>
  !!own && localNumber(mobile, country_code) === localNumber(own, country_code);

/** An amount as the server reads it. Keyboards have different digits and decimal marks. */
export const amountTyped = (text: string) =>
  latinDigits(text)
    .trim()
    .replace(/[,٫]/, '.')
    .replace(/^(\d+)\.$/, '$1');

/** What is wrong with a typed amount, if anything. */
export function amountProblem(text: string): TextKey | undefined {
  const amount = amountTyped(text);
  if (!/[1-9]/.test(amount) || amount.startsWith('-')) return 'Charge amount should be over 0';
  // "1,000" may mean a thousand.
  const isUnclear = /,\d{3}$/.test(latinDigits(text).trim());
  if (isUnclear || !/^\d*\.?\d{1,3}$/.test(amount)) {
    return 'Please enter a number with up to three decimals';
  }
  return undefined;
}
