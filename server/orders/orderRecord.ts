/*
 * Turns orders into the records that customers receive. entryRecord decides between one record and
 * a collection, and orderRecord fills each from a ShownOrder, which is either a whole order or one
 * of its carts. Costs, steps and driver are worked out from that same view, so a part shows its
 * own share. Day, time and method are read from the first shipment, so a view needs at least one.
 */
import dayjs from 'dayjs';
import type { Request } from 'express';

import { isPaidAtDoor } from '../../src/checkout/records';
import { addressRecord } from '../addresses';
import { lineRecord } from '../cart/cartRecord';
import type { CartLine } from '../cart/sampleCart';
import { paymentNames } from '../paymentMethods';
import { serverTime } from '../serverTime';
import { costOf } from './costs';
import { driverOf } from './driver';
import {
  linesIn,
  partsOf,
  wholeOrder,
  type OrderedCart,
  type SampleOrder,
  type ShownOrder,
} from './order';
import { isExpress, Step, stepNames, stepOf } from './steps';

export function orderRecord(request: Request, shown: ShownOrder) {
  const { id, order } = shown;
  return {
    id,
    created_at: serverTime(order.placed),
    date: deliveryDay(shown),
    time: deliveryTime(shown),
    total: costOf(shown).total,
    delivery: costOf(shown).delivery,
    shipping_method: methodOf(shown),
    payment: { status: paymentName(order) },
    payment_method: order.payment.method,
    payment_status: isPaid(shown) ? 1 : 0,
    address: order.address && addressRecord(order.address),
    driver: driverOf(shown),
    status: stepRecords(shown),
    details: linesIn(shown).map((line) => orderLine(request, line)),
  };
}

/** Carts that were ordered together stay together. */
export function entryRecord(request: Request, order: SampleOrder) {
  // A single cart appears under the order's own id. With three carts the result is a collection of
  // three records, each with its cart's id.
  if (order.shipments.length < 2) return orderRecord(request, wholeOrder(order));
  return {
    type: 'collection',
    id: order.id,
    created_at: serverTime(order.placed),
    orders: partsOf(order).map((part) => orderRecord(request, part)),
  };
}

/** A line with all that was chosen for it. */
export function orderLine(request: Request, line: CartLine) {
  const { quantity, price, product, shop, attributes, cooking } = lineRecord(request, line);
  // Made even without cooking, when its value is undefined; the condition below then leaves it
  // out.
  const cooked = { attribute: { en: 'Cooking', ar: 'الطبخ' }, values: [cooking?.name] };
  return {
    quantity,
    price,
    product: { ...product, shop },
    attributes: cooking ? [...attributes, cooked] : attributes,
  };
}

/**
 * The id that customers get for the unpaid step, in place of the value in Step.
 */
const WAITING = 4;

function stepRecords(shown: ShownOrder) {
  const [present, names] = [stepOf(shown), stepNames(shown)];
  // Steps without a name for this order are dropped. The comparison relies on the values of Step
  // rising: on the way, the first two are checked and the delivery is not.
  const steps = [Step.Preparing, Step.OnTheWay, Step.Delivered]
    .filter((step) => names[step])
    .map((step) => ({ id: step as number, status: names[step], checked: step <= present ? 1 : 0 }));
  if (present !== Step.Unpaid) return steps;
  // Waiting for payment goes in front and counts as reached.
  return [{ id: WAITING, status: names[present], checked: 1 }, ...steps];
}

function deliveryTime({ order: { placed }, shipments }: ShownOrder) {
  const [first] = shipments as [OrderedCart];
  // Others show the time that was chosen, or nothing if there is none.
  if (!isExpress(first))
    return first.delivery && { from: first.delivery.from, to: first.delivery.to };
  // Express has a window of 30 minutes from the order: placed at 11:45 AM, it ends at 12:15 PM.
  return { from: placed.format('h:mm A'), to: placed.add(30, 'minutes').format('h:mm A') };
}

function deliveryDay({ order, shipments }: ShownOrder) {
  const { date, day } = shipments[0]!.delivery ?? {};
  // A day counted from the order comes before a date, and 0 counts as no day.
  if (day) return { en: `Day ${day}`, ar: `اليوم ${day}` };
  return dayjs(date ?? order.placed).format('DD-MM-YYYY');
}

function methodOf({ shipments }: ShownOrder) {
  const { method } = shipments[0]!;
  // Without a method the field stays undefined.
  return method && { id: method.id, name: method.name };
}

/** The driver takes the money at the door. */
const isPaid = (shown: ShownOrder) =>
  isPaidAtDoor(shown.order.payment.method) && shown.order.sums.due
    ? stepOf(shown) === Step.Delivered
    : shown.order.state !== 'unpaid';

/** Points and the balance may have paid for all of it. */
export const paymentName = ({ payment, sums }: SampleOrder) =>
  sums.due ? paymentNames[payment.method]! : { en: 'Points and balance', ar: 'النقاط والرصيد' };
