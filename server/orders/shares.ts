/*
 * Works out what one part of an order cost when several carts were ordered together. Prices of the
 * part are computed anew from its own cart, while amounts known only for the whole order are
 * divided by weight.
 */
import { inFils, sum } from '../cart/price';
import { orderSums } from '../checkout/sums';
import { wholeOrder, type ShownOrder } from './order';

/** Divides an amount so that the parts add up to it again. */
function divide(amount: number, weights: number[]) {
  // Keeps weights that are all zero from dividing by zero; every share is 0 then.
  const all = sum(weights) || 1;
  let reached = 0;
  return weights.map((weight, index) => {
    const before = reached;
    // Rounds the running total and not each share, so errors don't pile up. To hundredths, 10
    // split by 1, 1, 1 reaches 3.33, 6.67 and 10, which gives 3.33, 3.34 and 3.33.
    reached = inFils((amount * sum(weights.slice(0, index + 1))) / all);
    return inFils(reached - before);
  });
}

/** What an order cost, or its share where it was ordered with others. */
export function shareOf({ id, order }: ShownOrder) {
  const { sums, shipments, country } = order;
  const whole = { ...sums, points: sums.points.discount };
  if (id === wholeOrder(order).id) return whole;

  const own = shipments.map((shipment) => orderSums([shipment], { country }));
  const index = shipments.findIndex((shipment) => shipment.id === id);
  const { subtotal, discount, delivery } = own[index]!;
  const shareIn = (amount: number, of: 'subtotal' | 'tax') =>
    divide(
      amount,
      own.map((one) => one[of]),
    )[index]!;
  const tax = shareIn(sums.tax, 'tax');
  const tip = shareIn(sums.tip, 'subtotal');
  return {
    subtotal,
    discount,
    delivery,
    tax,
    tip,
    total: inFils(subtotal - discount + delivery + tax + tip),
    points: shareIn(whole.points, 'subtotal'),
    balance: shareIn(sums.balance, 'subtotal'),
    due: shareIn(sums.due, 'subtotal'),
  };
}
