import { sum } from '../cart/price';
import { orderSums } from '../checkout/sums';
import { rounded, type CountryName } from '../countries';
import type { SampleOrder, ShownOrder } from './order';

/** Divides an amount so that the parts add up to it again. */
function divide(amount: number, weights: number[], country: CountryName) {
  const all = sum(weights) || 1;
  const upTo = (count: number) => rounded((amount * sum(weights.slice(0, count))) / all, country);
  return weights.map((_weight, index) => rounded(upTo(index + 1) - upTo(index), country));
}

/** What each cart of an order cost. Points and balance pay for the first ones first. */
function sharesOf({ sums, shipments, country }: SampleOrder) {
  const inMoney = (amount: number) => rounded(amount, country);
  const own = shipments.map((shipment) => orderSums([shipment], { country }));
  const taxes = divide(
    sums.tax,
    own.map(({ tax }) => tax),
    country,
  );
  const tips = divide(
    sums.tip,
    own.map(({ subtotal }) => subtotal),
    country,
  );
  const left = { points: sums.points.discount, balance: sums.balance };
  return own.map(({ subtotal, discount, delivery }, index) => {
    const [tax, tip] = [taxes[index]!, tips[index]!];
    const total = inMoney(subtotal - discount + delivery + tax + tip);
    const points = Math.min(left.points, total);
    const balance = Math.min(left.balance, inMoney(total - points));
    left.points = inMoney(left.points - points);
    left.balance = inMoney(left.balance - balance);
    const due = inMoney(total - points - balance);
    return { subtotal, discount, delivery, tax, tip, total, points, balance, due };
  });
}

/** What an order cost, or its share where it was ordered with others. */
export function costOf({ id, order }: ShownOrder) {
  const { sums, shipments } = order;
  if (id === order.id) return { ...sums, points: sums.points.discount };
  return sharesOf(order)[shipments.findIndex((shipment) => shipment.id === id)]!;
}
