import { latinDigits } from './localisation/latinDigits';

/**
 * A phone number as servers keep it, beside its calling code. Digits that look like that code belong to
 * the number unless a "+" stands before them: numbers of Oman may begin with 968 themselves.
 */
export function localNumber(typed: string, callingCode = '') {
  const digits = latinDigits(typed).replace(/\D/g, '');
  const code = callingCode.replace(/\D/g, '');
  const hasCode = typed.trim().startsWith('+') && digits.startsWith(code);
  return (hasCode ? digits.slice(code.length) : digits).replace(/^0+/, '');
}
