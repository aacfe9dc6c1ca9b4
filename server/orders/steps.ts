import dayjs from 'dayjs';

import type { Bilingual } from '../answer';
import { atClinic } from '../cart/deliveryMethods';
import { IN_30_MINUTES } from '../catalogue/departments';
import type { Shipment } from '../checkout/sums';
import type { OrderedCart, SampleOrder, ShownOrder } from './order';

const PREPARATION = 30_000;
/** How long a driver takes while somebody watches him. */
export const DRIVE = 180_000;
/** Whoever doesn't ask again within this time has stopped watching. */
const GLANCE = 15_000;

export enum Step {
  Unpaid,
  Preparing,
  OnTheWay,
  Delivered,
}

type Names = Partial<Record<Step, Bilingual>>;

const unpaid = { en: 'Waiting for payment', ar: 'بانتظار الدفع' };
const deliverySteps: Names = {
  [Step.Unpaid]: unpaid,
  [Step.Preparing]: { en: 'Being prepared', ar: 'قيد التحضير' },
  [Step.OnTheWay]: { en: 'On its way', ar: 'في الطريق' },
  [Step.Delivered]: { en: 'Delivered', ar: 'تم التوصيل' },
};
const visitSteps: Names = {
  [Step.Unpaid]: unpaid,
  [Step.Preparing]: { en: 'Booked', ar: 'تم الحجز' },
  [Step.Delivered]: { en: 'Finished', ar: 'انتهت الزيارة' },
};

/** The customer comes to the clinic, on a day that is booked. */
const isVisit = ({ method }: Shipment) => method === atClinic;

export const stepNames = ({ shipments }: ShownOrder) =>
  shipments.every(isVisit) ? visitSteps : deliverySteps;

export const isExpress = ({ cart }: Shipment) => cart.source.department === IN_30_MINUTES;

/** Without a method to choose, only express orders come to the customer; the others need no place. */
export const isBrought = (cart: Shipment) => (cart.method ? !isVisit(cart) : isExpress(cart));

/** The door that a driver brings a cart to, if there is one and the map knows it. */
export function doorOf({ address }: SampleOrder, cart: Shipment) {
  if (!isBrought(cart)) return undefined;
  const [lat, lng] = [Number(address?.lat), Number(address?.lng)];
  return lat && lng ? { lat, lng } : undefined;
}

function stepOfCart(order: SampleOrder, cart: OrderedCart) {
  if (order.state === 'unpaid') return Step.Unpaid;
  if (isVisit(cart)) {
    return dayjs().isAfter(cart.delivery?.date, 'day') ? Step.Delivered : Step.Preparing;
  }
  const ready = (order.paid ?? order.placed).valueOf() + (isExpress(cart) ? 0 : PREPARATION);
  const since = Date.now() - ready;
  if (since < 0) return Step.Preparing;
  // What nobody drives to a door ends by itself.
  const gone = doorOf(order, cart) ? cart.watched : since;
  return gone < DRIVE ? Step.OnTheWay : Step.Delivered;
}

/** The cart that will arrive last. */
export const lastCart = ({ order, shipments }: ShownOrder) =>
  shipments.reduce((last, cart) =>
    stepOfCart(order, cart) < stepOfCart(order, last) ? cart : last,
  );

export const stepOf = (shown: ShownOrder) => stepOfCart(shown.order, lastCart(shown));

/** Drivers get on while somebody looks, so that nobody misses them. */
export function watch({ order, shipments }: ShownOrder) {
  const now = dayjs();
  for (const cart of shipments) {
    if (stepOfCart(order, cart) !== Step.OnTheWay) continue;
    cart.watched += Math.min(now.diff(cart.lookedAt ?? now), GLANCE);
    cart.lookedAt = now;
  }
}
