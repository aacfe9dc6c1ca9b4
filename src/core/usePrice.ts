import { useCurrency } from './AppSettings';
import { joinParts } from './localisation/joinParts';

/** Sums would else read 13.049999999999999. No currency has more than three decimals. */
const rounded = (amount: number | string) =>
  typeof amount === 'number' ? Math.round(amount * 1000) / 1000 : amount;

/** Stays with the number, also in Arabic. */
type Sign = '+' | '-' | '';

/** Writes amounts with the currency in force. */
export function usePrice() {
  const currency = useCurrency();
  return (amount: number | string, sign: Sign = '') =>
    joinParts([`${sign}${rounded(amount)}`, currency], ' ');
}

/** Writes sums, which show two decimals even where they are round. */
export function useTotalPrice() {
  const price = usePrice();
  return (total: number, sign?: Sign) =>
    price(total.toFixed(Number.isInteger(rounded(total * 100)) ? 2 : 3), sign);
}
