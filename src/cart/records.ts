import { id, list, maybe, record } from '../core/readers';
import { Product } from '../product/records';

export interface CartItem {
  product?: Product;
}
const CartItem = record<CartItem>({ product: maybe(Product) });

/** The cart of one shop or restaurant. */
export interface Cart {
  id: number;
  details: CartItem[];
}
export const Cart = record<Cart>({ id, details: list(CartItem) });

export interface ShippingMethod {
  id: number;
  name: string;
  price: number | string;
}

export interface DeliverySlot {
  from: string;
  to: string;
  available?: boolean | number;
}

/** What the customer chose for the delivery of one cart: a date or a day, never both. */
export interface CartDelivery {
  shippingMethod?: ShippingMethod;
  selectedDate?: string;
  selectedDay?: number | string;
  selectedSlaughterDay?: number | string;
  selectedTime?: DeliverySlot;
}
