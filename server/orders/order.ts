import type { Dayjs } from 'dayjs';

import type { SampleAddress } from '../addresses';
import type { Language } from '../answer';
import type { DeliveryTime } from '../cart/deliveryRules';
import type { GiftCard } from '../checkout/giftCard';
import type { OrderSums, Shipment } from '../checkout/sums';
import type { CountryName } from '../countries';

/** A cart as it was ordered. */
export interface OrderedCart extends Shipment {
  /** Of the order that the customer sees for it; that of the whole if nothing else was ordered with it. */
  id: number;
  delivery?: DeliveryTime & { slaughterDay?: number };
  /** For how many milliseconds somebody has watched its driver; he arrives after DRIVE. */
  watched: number;
  /** When somebody looked last. */
  lookedAt?: Dayjs;
}

export interface SampleOrder {
  id: number;
  customer: number;
  country: CountryName;
  /** In which it was ordered. */
  language: Language;
  state: 'unpaid' | 'placed';
  placed: Dayjs;
  /** Where it had to be paid first. */
  paid?: Dayjs;
  shipments: OrderedCart[];
  sums: OrderSums;
  /** Where it goes; donations need no place. */
  address?: SampleAddress;
  deliveryPoint?: number;
  payment: {
    method: number;
    /** The id of a saved card. */
    card?: number;
    instalments?: number;
  };
  notes: string;
  recipientName: string;
  giftCard?: GiftCard;
}

/** What customers see as one order: one of the carts that were ordered together, or all of them. */
export interface ShownOrder {
  id: number;
  order: SampleOrder;
  shipments: OrderedCart[];
}

export const wholeOrder = (order: SampleOrder): ShownOrder => ({
  id: order.id,
  order,
  shipments: order.shipments,
});

export const partsOf = (order: SampleOrder): ShownOrder[] =>
  order.shipments.map((shipment) => ({ id: shipment.id, order, shipments: [shipment] }));

/** By the id of either. */
export const findOrder = (orders: SampleOrder[], id: number) =>
  orders.flatMap((order) => [wholeOrder(order), ...partsOf(order)]).find((one) => one.id === id);

export const linesIn = ({ shipments }: Pick<ShownOrder, 'shipments'>) =>
  shipments.flatMap(({ cart }) => cart.lines);
