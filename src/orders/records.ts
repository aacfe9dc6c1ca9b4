import { id, list, maybe, record } from '../core/readers';
import { Product } from '../product/records';

export interface OrderLine {
  product?: Product;
  quantity?: number | string;
}
const OrderLine = record<OrderLine>({ product: maybe(Product) });

/** The hours of a delivery. */
export interface OrderTime {
  from?: string;
  to?: string;
}
const OrderTime = record<OrderTime>({});

interface OrderStatus {
  status?: string;
}
const OrderStatus = record<OrderStatus>({});

export interface Order {
  id: number;
  created_at?: string;
  /** The day of delivery, as it is shown. */
  date?: string;
  time?: OrderTime;
  /** The present state comes first. */
  status: OrderStatus[];
  details: OrderLine[];
}
export const Order = record<Order>({
  id,
  time: maybe(OrderTime),
  status: list(OrderStatus),
  details: list(OrderLine),
});
