import { Named } from '../catalogue/records';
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
import type { WrittenAddress } from '../location/addressText';

/** A product as it was ordered. */
interface OrderedProduct {
  id: number;
  name?: string;
  image?: string;
  price?: number | string;
  /** Its seller; the app's own products have none. */
  shop?: Named;
  /** The chosen size or weight. */
  sub_product?: Named;
  in_favourite?: boolean;
}
const OrderedProduct = record<OrderedProduct>({
  id,
  price,
  shop: maybe(Named),
  sub_product: maybe(Named),
  in_favourite: flag,
});

/** An option that was chosen. */
export interface OrderedAttribute {
  attribute?: string;
  values: string[];
}
export const OrderedAttribute = record<OrderedAttribute>({ values: list(text) });

/** How a partner restaurant prepares a product. */
export interface Cooking {
  id?: number;
  name?: string;
  price?: number | string;
  persons?: number | string;
  persons_price?: number | string;
  plates?: number | string;
  plates_price?: number | string;
}
export const Cooking = record<Cooking>({
  id: number,
  price: amount,
  persons: amount,
  persons_price: amount,
  plates: amount,
  plates_price: amount,
});

export interface OrderLine {
  product: OrderedProduct;
  quantity?: number;
  /** Of all its pieces. */
  price?: number | string;
  attributes: OrderedAttribute[];
}
const OrderLine = record<OrderLine>({
  product: OrderedProduct,
  quantity: number,
  price,
  attributes: list(OrderedAttribute),
});

/** The hours of a delivery. */
export interface OrderTime {
  from?: string;
  to?: string;
}
const OrderTime = record<OrderTime>({});

/** A step on the way of an order; see orderSteps.ts. */
export interface OrderStatus {
  id?: number;
  status?: string;
  /** Whether the step is done. */
  checked?: boolean;
}
const OrderStatus = record<OrderStatus>({ id: number, checked: maybe(flag) });

interface OnMap {
  lat?: number | string;
  lng?: number | string;
}

export interface OrderAddress extends OnMap, WrittenAddress {}
const OrderAddress = record<OrderAddress>({
  lat: amount,
  lng: amount,
  branch: maybe(Named),
  region: maybe(Named),
});

/** With the position that he reported last. */
export interface Driver extends OnMap {
  name?: string;
  mobile?: string;
}
const Driver = record<Driver>({ lat: amount, lng: amount });

export interface Order {
  id: number;
  created_at?: string;
  /** The day of delivery, as it is shown. */
  date?: string;
  time?: OrderTime;
  total?: number;
  payment?: { status?: string };
  /** One of the ways to pay. */
  payment_method?: number;
  /** Whether it is paid. */
  payment_status?: boolean;
  shipping_method?: Named;
  /** What the delivery costs. */
  delivery?: number | string;
  address?: OrderAddress;
  driver?: Driver;
  status: OrderStatus[];
  details: OrderLine[];
}
export const Order = record<Order>({
  id,
  total: number,
  time: maybe(OrderTime),
  payment: maybe(record<{ status?: string }>({})),
  payment_method: number,
  // Numbers other than 1 are no yes.
  payment_status: (sent) => number(sent) === 1,
  shipping_method: maybe(Named),
  delivery: price,
  address: maybe(OrderAddress),
  driver: maybe(Driver),
  status: list(OrderStatus),
  details: list(OrderLine),
});

/** Orders that were placed together. */
export interface OrderCollection {
  type: 'collection';
  id: number;
  created_at?: string;
  orders: Order[];
}
const OrderCollection = record<OrderCollection>({
  type: () => 'collection',
  id,
  orders: list(Order),
});

export const isCollection = (entry: Order | OrderCollection): entry is OrderCollection =>
  'type' in entry && entry.type === 'collection';

/** An order alone, where the market has entries of other kinds among them. */
export const SingleOrder: Read<Order> = (sent) => {
  const { type } = sent as { type?: string };
  if (type) throw new Error(`an entry of the kind ${type}`);
  return Order(sent);
};

const orCollection =
  (readOrder: Read<Order>): Read<Order | OrderCollection> =>
  (sent) =>
    isCollection(sent as OrderCollection) ? OrderCollection(sent) : readOrder(sent);

/** An entry of the customer's orders. */
export const OrderEntry = orCollection(Order);
export const MarketOrderEntry = orCollection(SingleOrder);
