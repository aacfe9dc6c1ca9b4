import type { Product } from '../product/records';

export interface OrderLine {
  product?: Pick<Product, 'id' | 'name' | 'image'>;
  quantity?: number | string;
}

export interface Order {
  id: number;
  created_at?: string;
  /** The day of delivery, as it is shown. */
  date?: string;
  /** The hours of delivery. */
  time?: { from?: string; to?: string };
  /** The present state comes first. */
  status?: { status?: string }[];
  details?: OrderLine[];
}
