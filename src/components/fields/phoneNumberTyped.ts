import { internationalNumber } from '../../core/localNumber';

/** Phone numbers are kept without the zeros that they are dialled with inside the country. */
export const phoneNumberTyped = (text: string) => internationalNumber(text).replace(/^0+/, '');
