/*
 * Defines what an order holds, makes the sample orders, lists a customer's orders and serves the
 * routes that rate or repeat one. Sample orders pass through the same steps as a real cart, from
 * usual fields to choice, source, delivery method and sums, so their records have the shape the
 * rest expects. The list and the repeat route both read world.orders and reach the goods through
 * linesIn.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { Router, type Request } from 'express';

import { PaymentMethod } from '../src/checkout/records';
import { customerOf, signedIn } from './account';
import type { SampleAddress } from './addresses';
import { answer, refuse } from './answer';
import { readChoice, usualFields } from './cart/choice';
import { deliveryMethods } from './cart/deliveryMethods';
import { addToCart, sourceOf } from './cart/sampleCart';
import { IN_30_MINUTES } from './catalogue/departments';
import { productRecord } from './catalogue/productRecord';
import { findProduct, type ProductId } from './catalogue/products';
import type { GiftCard } from './checkout/giftCard';
import { orderSums, type OrderSums, type Shipment } from './checkout/sums';
import type { CountryName } from './countries';
import { serverTime } from './serverTime';

/** A cart as it was ordered. */
export interface OrderedCart extends Shipment {
  /** On a date such as "2027-01-31", or on a day counted from the order. */
  delivery?: { date?: string; day?: number; from: string; to: string; slaughterDay?: number };
}

export interface SampleOrder {
  id: number;
  customer: number;
  country: CountryName;
  /** In which it was ordered. */
  language: 'en' | 'ar';
  /** Express orders are on their way at once. */
  state: 'unpaid' | 'placed' | 'express' | 'done';
  /**
   * A dayjs moment, not text; it is formatted when a record is made.
   */
  placed: Dayjs;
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

/** Of an order for which nothing has to be paid any more, or only at the door. */
export const placedState = (shipments: OrderedCart[]) =>
  shipments.some(({ cart }) => cart.source.department === IN_30_MINUTES) ? 'express' : 'placed';

/**
 * Joins the lines of all carts in an order, so callers needn't know how it was split.
 */
export const linesIn = ({ shipments }: SampleOrder) => shipments.flatMap(({ cart }) => cart.lines);

/**
 * In minutes, the unit of minutesAgo: 6 * DAY is 8640.
 */
const DAY = 24 * 60;

/** What the sample customer ordered before the server started, the newest first. */
export const sampleOrders = (): SampleOrder[] => [
  sampleOrder(70597, 'express', 21.5, [20, 40]),
  sampleOrder(70412, 'done', 6 * DAY, [10, 13]),
  sampleOrder(70288, 'done', 19 * DAY, [62]),
];

/**
 * Gives each product a cart of its own, with the product's id as the id of both cart and line.
 * Products 20 and 40 thus make two shipments.
 */
function sampleOrder(
  id: number,
  state: SampleOrder['state'],
  minutesAgo: number,
  products: ProductId[],
): SampleOrder {
  // Counted back from the moment of the call: 21.5 is 21 minutes and 30 seconds ago.
  const placed = dayjs().subtract(minutesAgo, 'minutes');
  const is_thirty_min = state === 'express' ? 1 : 0;
  const delivery = { date: placed.format('YYYY-MM-DD'), from: '10:00 AM', to: '12:00 PM' };
  const shipments = products.map((product) => {
    const fields = usualFields(findProduct(product)!);
    // The flag follows the spread, so it wins over a field of the same name among the usual ones.
    const choice = readChoice({ ...fields, is_thirty_min });
    const source = sourceOf(choice);
    const lines = [{ id: product, choice, quantity: fields.quantity }];
    // Takes the first method on offer for the source; the delivery object is shared by all
    // shipments of the order.
    return { cart: { id: product, source, lines }, method: deliveryMethods(source)[0], delivery };
  });
  return {
    id,
    customer: 1,
    country: 'uae',
    language: 'en',
    state,
    placed,
    shipments,
    sums: orderSums(shipments, { country: 'uae' }),
    payment: { method: PaymentMethod.CashOnDelivery },
    notes: '',
    recipientName: '',
  };
}

const stateNames = {
  unpaid: { en: 'Waiting for payment', ar: 'بانتظار الدفع' },
  placed: { en: 'Being prepared', ar: 'قيد التحضير' },
  express: { en: 'On its way', ar: 'في الطريق' },
  done: { en: 'Delivered', ar: 'تم التوصيل' },
};

/**
 * Keeps the order of world.orders. Without a customer the id is undefined, which equals no order's
 * customer, so the list is empty; it is empty too if no states are passed.
 */
export const ordersOf = (request: Request, ...states: SampleOrder['state'][]) =>
  request.world.orders
    .filter(({ customer, state }) => customer === customerOf(request)?.id && states.includes(state))
    .map((order) => {
      // The first shipment speaks for the whole order; without a delivery both times are
      // undefined.
      const { from, to } = order.shipments[0]!.delivery ?? {};
      return {
        id: order.id,
        created_at: serverTime(order.placed),
        date: deliveryDay(order),
        time: { from, to },
        status: [{ status: stateNames[order.state] }],
        details: linesIn(order).map(({ choice, quantity }) => ({
          product: productRecord(request, choice.product),
          quantity,
        })),
      };
    });

function deliveryDay({ placed, shipments }: SampleOrder) {
  const { date, day } = shipments[0]!.delivery ?? {};
  // A counted day wins over a date: day 2 gives "Day 2", while "2027-01-31" gives "31-01-2027".
  // With neither, the day of ordering is shown.
  if (day) return { en: `Day ${day}`, ar: `اليوم ${day}` };
  return dayjs(date ?? placed).format('DD-MM-YYYY');
}

export const orders = Router();

orders.post('/user/rate-order', signedIn, (_request, response) => answer(response, null));

orders.post('/user/repeat-order/add', signedIn, (request, response) => {
  const { world, body, customer } = request;
  // The id may arrive as text, hence Number; a missing one becomes NaN and matches nothing.
  // Somebody else's order gets the same refusal as an unknown one.
  const order = world.orders.find(
    ({ id, customer: buyer }) => id === Number(body.order_id) && buyer === customer.id,
  );
  if (!order) {
    return refuse(response, 422, { en: 'This order is not known', ar: 'هذا الطلب غير معروف' });
  }
  for (const { choice, quantity } of linesIn(order)) {
    // Passes on the choice and quantity as they were ordered, but no price.
    addToCart(world, customer, choice, quantity);
  }
  answer(response, null);
});
