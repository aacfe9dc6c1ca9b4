import { latinDigits } from '../core/localisation/latinDigits';

/** Opens a call. Whatever else a number holds might be a command to the phone. */
export function phoneLink(number: number | string) {
  const written = latinDigits(String(number));
  return `tel:${/^\D*\+/.test(written) ? '+' : ''}${written.replace(/\D/g, '')}`;
}
