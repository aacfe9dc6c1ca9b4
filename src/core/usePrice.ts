import { useCurrency } from './AppSettings';
import { joinParts } from './localisation/joinParts';

/** Sums would else read 13.049999999999999. No currency has more than three decimals. */
const rounded = (amount: number | string) =>
  typeof amount === 'number' ? Math.round(amount * 1000) / 1000 : amount;

/** Writes amounts with the currency in force. */
export function usePrice() {
  const currency = useCurrency();
  return (amount: number | string) => joinParts([rounded(amount), currency], ' ');
}
