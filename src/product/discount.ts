import { latinDigits } from '../core/localisation/latinDigits';
import type { Product } from './records';

/** By how many per cent a price went down; 0 when it did not, or when a price is missing. */
export function discountOf({ price, old_price }: Pick<Product, 'price' | 'old_price'>) {
  const [now, before] = [Number(price || NaN), Number(old_price || NaN)];
  return before > now ? Math.round((100 * (before - now)) / before) : 0;
}

/** What a product's first badge says, unless that is by how many per cent the price went down. */
export function badgeOf(product: Pick<Product, 'price' | 'old_price' | 'badges'>) {
  const badge = product.badges?.[0]?.name ?? '';
  const numbers = /[%٪]/.test(badge) ? latinDigits(badge).match(/\d+/g) : null;
  return numbers?.includes(String(discountOf(product))) ? '' : badge;
}
