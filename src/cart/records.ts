import { Department, Named, Shop } from '../catalogue/records';
import { PaymentSettings } from '../checkout/records';
import {
  amount,
  flag,
  id,
  list,
  maybe,
  number,
  price,
  record,
  text,
  type Read,
} from '../core/requests/readers';
import { Cooking, OrderedAttribute } from '../orders/records';
import { ProductGift } from '../product/fullProduct';
import { QuantitySettings } from '../product/records';

/** A product the way it was chosen. */
export interface CartProduct {
  id: number;
  name?: string;
  image?: string;
  price?: number | string;
  in_favourite?: boolean;
  quantity_settings?: QuantitySettings;
  shop?: Named;
  /** The size that was chosen. */
  sub_product?: { name?: string; weight?: string };
  gifts?: ProductGift[];
}
const CartProduct = record<CartProduct>({
  id,
  price,
  in_favourite: flag,
  quantity_settings: QuantitySettings,
  shop: maybe(Named),
  sub_product: maybe(record<NonNullable<CartProduct['sub_product']>>({})),
  gifts: list(ProductGift),
});

export interface CartItem {
  id: number;
  quantity?: number;
  product: CartProduct;
  /** Its seller; the app's own products have none. */
  shop?: Named;
  attributes?: OrderedAttribute[];
  cooking?: Cooking;
}
const CartItem = record<CartItem>({
  id,
  quantity: number,
  product: CartProduct,
  shop: maybe(Named),
  attributes: list(OrderedAttribute),
  cooking: maybe(Cooking),
});

/** The cart of one shop or restaurant. */
export interface Cart {
  id: number;
  department?: Department;
  shop?: Shop;
  /** It cooks what the shop sells. */
  restaurant?: Shop;
  details: CartItem[];
  /** The price before delivery. */
  subtotal?: number;
  /** What a clinic names as the price of a visit. */
  total?: number;
  /** The least that the shop delivers for. */
  minimum_cart?: number;
  /** It is ordered without an address, a delivery method and a time. */
  checkout_directly?: boolean;
}
export const Cart = record<Cart>({
  id,
  department: maybe(Department),
  shop: maybe(Shop),
  restaurant: maybe(Shop),
  details: list(CartItem),
  subtotal: number,
  total: number,
  minimum_cart: number,
  checkout_directly: flag,
});

export interface ShippingMethod {
  id: number;
  name?: string;
  price?: number | string;
}
const ShippingMethod = record<ShippingMethod>({ id, price: amount });

export interface DeliverySlot {
  from: string;
  to: string;
  available: boolean;
}
const DeliverySlot = record<DeliverySlot>({
  from: text,
  to: text,
  // The market only lists those that are.
  available: (sent) => sent === undefined || flag(sent),
});

/** A day counted from the order, as a number, or a date of the customer's calendar, as "2027-01-31". */
export type DayOrDate = number | string;
const DayOrDate: Read<DayOrDate> = (sent) => number(sent) ?? text(sent);

/** When and how one cart can be delivered. */
export interface CheckoutSettings {
  /** Only where several carts were asked for. */
  cart_id?: number;
  shipping_methods: ShippingMethod[];
  /** "range" for the dates between two, "days" for days counted from the order, or a list of dates. */
  date_style?: string;
  /** Both count. */
  date_from?: string;
  date_to?: string;
  not_available_dates: string[];
  available_days: DayOrDate[];
  delivery_times: DeliverySlot[];
  available_slaughter_days: number[];
  /** The ways to pay, where the checkout doesn't ask for them apart. */
  payments: number[];
  instalment?: PaymentSettings['instalment'];
}
export const CheckoutSettings = record<CheckoutSettings>({
  cart_id: number,
  shipping_methods: list(ShippingMethod),
  not_available_dates: list(text),
  available_days: list(DayOrDate),
  delivery_times: list(DeliverySlot),
  available_slaughter_days: list(id),
  ...PaymentSettings.fields,
});

/** What the customer chose for the delivery of one cart: a date or a day, never both. */
export interface CartDelivery {
  shippingMethod?: ShippingMethod;
  selectedDate?: string;
  selectedDay?: number;
  selectedSlaughterDay?: number;
  selectedTime?: DeliverySlot;
}

/** A place where a sacrifice can be picked up. */
export interface DeliveryPoint {
  id: number;
  name?: string;
  address?: string;
  lat?: number | string;
  lng?: number | string;
  emirate_id?: Named;
}
export const DeliveryPoint = record<DeliveryPoint>({
  id,
  lat: amount,
  lng: amount,
  emirate_id: maybe(Named),
});

/** What is missing until the next purchase in a department earns a voucher. */
export interface CartVoucher {
  user_total?: number;
  order_total?: number;
  /** 0 where the voucher is a percentage. */
  voucher_amount?: number;
  voucher_percentage?: number;
}
export const CartVoucher = record<CartVoucher>({
  user_total: number,
  order_total: number,
  voucher_amount: number,
  voucher_percentage: number,
});
