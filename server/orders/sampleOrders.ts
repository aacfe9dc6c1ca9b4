/*
 * Builds the orders that a customer already has when the server starts. Their ages are counted
 * back from the present moment, so the list looks equally recent whenever it is made. One builder
 * turns product ids into carts the way the shop would, with usual choices and computed sums, and
 * tests use it for orders of their own.
 */
import dayjs from 'dayjs';

import { PaymentMethod } from '../../src/checkout/records';
import { sampleAddresses } from '../addresses';
import type { ServerName } from '../books';
import { readChoice, usualFields } from '../cart/choice';
import { deliveryMethods } from '../cart/deliveryMethods';
import { sourceOf } from '../cart/sampleCart';
import { findProduct } from '../catalogue/assortment';
import { assortments } from '../catalogue/assortments';
import { orderSums } from '../checkout/sums';
import type { GoodsId } from '../market/goods/products';
import type { ProductId } from '../meat/products';
import type { OrderedCart, SampleOrder } from './order';
import { DRIVE } from './steps';

/**
 * In minutes, the unit in which ages are given below.
 */
const DAY = 24 * 60;

type Place = Pick<SampleOrder, 'address'>;

/**
 * Wrapped as fields of an order, so that they can be spread together with a way of paying.
 */
const [home, office] = sampleAddresses.map((address) => ({ address })) as [Place, Place];
const grandparents = { address: sampleAddresses[3] };
const atMarket = { deliveryPoint: 2 };

const byCard = { payment: { method: PaymentMethod.CreditCard, card: 1 } };
const inThree = { payment: { method: PaymentMethod.Tamara, instalments: 3 } };

/** What the sample customer ordered before the server started, the newest first. */
export const sampleOrders = (): SampleOrder[] => [
  sampleOrder(70597, 21.5, [[20, 22]], home, { isExpress: true }),
  sampleOrder(70412, 6 * DAY, [[10], [13]], home),
  sampleOrder(70288, 19 * DAY, [[62]], home),
  sampleOrder(70251, 34 * DAY, [[1]], { ...home, ...inThree }),
  sampleOrder(70190, 41 * DAY, [[40, 41, 42]], { ...office, ...byCard }),
  sampleOrder(70133, 55 * DAY, [[6]], byCard),
  sampleOrder(70077, 68 * DAY, [[60, 63]], home),
  sampleOrder(70021, 80 * DAY, [[30, 32]], { ...home, ...byCard }),
  sampleOrder(70017, 93 * DAY, [[70]], { ...office, ...byCard }),
  sampleOrder(70012, 110 * DAY, [[2]], { ...atMarket, ...inThree }),
  sampleOrder(70008, 126 * DAY, [[80]], home),
  sampleOrder(70002, 149 * DAY, [[50, 51]], office),

  // In Saudi Arabia
  sampleOrder(80412, 12 * DAY, [[10, 13]], grandparents),
  sampleOrder(80288, 27 * DAY, [[62]], grandparents),
];

/** Carts of different sellers lie in lists of their own. */
export function sampleOrder(
  id: number,
  minutesAgo: number,
  carts: (ProductId | GoodsId)[][],
  more: Partial<SampleOrder> = {},
  { server = 'meat/uae', isExpress = false }: { server?: ServerName; isExpress?: boolean } = {},
): SampleOrder {
  const assortment = assortments[server];
  // Follows the address, so an order to Saudi Arabia is also summed up for that country. Donations
  // and pick-ups have no address and count as UAE.
  const country = more.address?.country ?? 'uae';
  const placed = dayjs().subtract(minutesAgo, 'minutes');
  // The delivery day is the day of ordering, so a visit placed an hour ago is still booked, unless
  // midnight lay between.
  const delivery = { date: placed.format('YYYY-MM-DD'), from: '10:00 AM', to: '12:00 PM' };
  const shipments = carts.map((products, index): OrderedCart => {
    const lines = products.map((product) => {
      const fields = usualFields(assortment, findProduct(assortment, product)!);
      const choice = readChoice(assortment, { ...fields, is_thirty_min: isExpress ? 1 : 0 });
      return { id: product, choice, quantity: fields.quantity };
    });
    // One source stands for the whole cart, taken from its first line. Every list therefore needs
    // at least one product, and all of one seller.
    const source = sourceOf(lines[0]!.choice);
    // A single cart shares the id of its order. Several count on from it: order 70412 has the
    // carts 70413 and 70414, so ids of orders need some distance.
    return {
      id: carts.length > 1 ? id + index + 1 : id,
      cart: { id: products[0]!, source, lines },
      method: deliveryMethods(source)[0],
      delivery,
      // What was ordered today is still on its way.
      watched: minutesAgo < DAY ? 0 : DRIVE,
    };
  });
  // Whatever is passed in replaces these defaults, such as cash on delivery. The address is
  // copied, so that orders to the same place don't share one object.
  return {
    id,
    customer: 1,
    country,
    language: 'en',
    state: 'placed',
    placed,
    shipments,
    sums: orderSums(shipments, { country }),
    payment: { method: PaymentMethod.CashOnDelivery },
    notes: '',
    recipientName: '',
    ...more,
    address: more.address && { ...more.address },
  };
}
