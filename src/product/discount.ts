import type { Product } from './records';

/** By how many per cent a price went down; 0 when it did not, or when a price is missing. */
export function discountOf({ price, old_price }: Pick<Product, 'price' | 'old_price'>) {
  const [now, before] = [Number(price || NaN), Number(old_price || NaN)];
  return before > now ? Math.round((100 * (before - now)) / before) : 0;
}
