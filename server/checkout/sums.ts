import { subtotalOf } from '../cart/cartRecord';
import type { DeliveryMethod } from '../cart/deliveryMethods';
import { sum } from '../cart/price';
import type { SampleCart } from '../cart/sampleCart';
import { DONATIONS } from '../catalogue/departments';
import { countries, rounded, type CountryName } from '../countries';
import { discountOf, type SampleCode } from './promoCodes';

/** One cart of an order. */
export interface Shipment {
  cart: Pick<SampleCart, 'id' | 'source' | 'lines'>;
  /** None where there is none to choose, or none is chosen yet. */
  method?: DeliveryMethod;
  code?: SampleCode;
}

export interface Means {
  country: CountryName;
  tip?: number;
  /** What the customer has and wants to use. */
  points?: number;
  balance?: number;
}

/** With fewer, none can be used. */
export const LEAST_POINTS = 5000;
/** What one is worth: the app tells customers that fifty are one dirham. */
const POINT = 0.02;

/**
 * What an order comes to, wherever it is shown or charged. Codes make the goods cheaper before they are
 * taxed; points and the balance pay for whatever is due in the end, the points first.
 */
export function orderSums(
  shipments: Shipment[],
  { country, tip = 0, points = 0, balance = 0 }: Means,
) {
  const inMoney = (amount: number) => rounded(amount, country);
  const parts = shipments.map(({ cart, method, code }) => {
    const goods = subtotalOf(cart, country);
    const discount = code ? inMoney(discountOf(code, goods)) : 0;
    const delivery = method?.price ?? 0;
    const taxed = cart.source.department === DONATIONS ? 0 : goods - discount + delivery;
    return { goods, discount, delivery, taxed };
  });
  const subtotal = inMoney(sum(parts.map(({ goods }) => goods)));
  const discount = inMoney(sum(parts.map((part) => part.discount)));
  const delivery = inMoney(sum(parts.map((part) => part.delivery)));
  const tax = inMoney(sum(parts.map(({ taxed }) => taxed)) * countries[country].tax);
  const total = inMoney(subtotal - discount + delivery + tax + tip);

  // The last one may be worth more than what it pays for.
  const used = points < LEAST_POINTS ? 0 : Math.min(points, Math.ceil(inMoney(total / POINT)));
  const byPoints = Math.min(total, inMoney(used * POINT));
  const byBalance = Math.min(Math.max(0, balance), inMoney(total - byPoints));
  return {
    subtotal,
    discount,
    delivery,
    tax,
    tip,
    total,
    points: { used, discount: byPoints },
    balance: byBalance,
    /** What is left to pay. */
    due: inMoney(total - byPoints - byBalance),
  };
}

export type OrderSums = ReturnType<typeof orderSums>;
