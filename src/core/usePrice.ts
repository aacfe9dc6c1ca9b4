import { useCurrency } from './AppSettings';
import { joinParts } from './localisation/joinParts';

/** Writes amounts with the currency in force. */
export function usePrice() {
  const currency = useCurrency();
  return (amount: number | string) => joinParts([amount, currency], ' ');
}
