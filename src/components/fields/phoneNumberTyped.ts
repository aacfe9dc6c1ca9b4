import { latinDigits } from '../../core/localisation/latinDigits';

/** Phone numbers are kept without the zeros that they are dialled with inside the country. */
export const phoneNumberTyped = (text: string) => latinDigits(text).replace(/^0+/, '');
