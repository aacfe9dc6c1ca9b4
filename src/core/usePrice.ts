import { useCountry, useCurrency } from './AppSettings';
import { joinParts } from './localisation/joinParts';
import { roundSum, sumText } from './sums';

/** Stays with the number, also in Arabic. */
type Sign = '+' | '-' | '';

/** No line ends between an amount and its currency. */
const space = '\u00A0';

/** Writes amounts with the currency in force. */
export function usePrice() {
  const currency = useCurrency();
  const { id } = useCountry();
  return (amount: number | string, sign: Sign = '') => {
    // A number that was worked out would else read 13.049999999999999.
    const written = typeof amount === 'number' ? roundSum(amount, id) : amount;
    return joinParts([`${sign}${written}`, currency], space);
  };
}

/** Writes sums, which show their decimals even where they are round. */
export function useTotalPrice() {
  const price = usePrice();
  const { id } = useCountry();
  return (total: number, sign?: Sign) => price(sumText(total, id), sign);
}
