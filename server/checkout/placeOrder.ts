import dayjs from 'dayjs';
import type { Request } from 'express';

import { isPaidAtDoor, PaymentMethod } from '../../src/checkout/records';
import { ownAddress, unknownAddress } from '../addresses';
import { languageOf } from '../answer';
import { cartRecord } from '../cart/cartRecord';
import { cartIn, unknownPoint } from '../cart/deliveries';
import { deliveryMethods } from '../cart/deliveryMethods';
import { isDeliveryPoint } from '../cart/deliveryPoints';
import { chosenMethod, isComplete, orderedTime, slaughterDays } from '../cart/deliveryRules';
import { isSacrifice, type SampleCart, type Source } from '../cart/sampleCart';
import { countries, rounded } from '../countries';
import type { OrderedCart, SampleOrder } from '../orders/order';
import { ownOrders } from '../orders/ownOrders';
import { isBrought } from '../orders/steps';
import { paymentSettings } from '../paymentMethods';
import { Refusal } from '../refusal';
import { numberIn, textIn, type SentFields } from '../sentFields';
import { billFor } from './bill';
import { readGiftCard } from './giftCard';
import { ownCard } from './savedCards';
import type { Shipment } from './sums';

const texts = {
  ordered: { en: 'You have already ordered this', ar: 'لقد طلبت هذا من قبل' },
  empty: { en: 'There is nothing to order', ar: 'لا يوجد ما يمكن طلبه' },
  place: { en: 'Please select your delivery address', ar: 'الرجاء تحديد عنوان التوصيل' },
  delivery: {
    en: 'Please select delivery date and time',
    ar: 'الرجاء تحديد تاريخ ووقت التسليم',
  },
  taken: {
    en: 'This delivery time is no longer free. Please select another one',
    ar: 'وقت التوصيل هذا لم يعد متاحاً. الرجاء تحديد وقت آخر',
  },
  slaughter: { en: 'Please select slaughter day', ar: 'الرجاء تحديد يوم الذبح' },
  slaughterTooLate: {
    en: 'The slaughter day can not be after the delivery day',
    ar: 'لا يمكن أن يكون يوم الذبح بعد يوم التوصيل',
  },
  payment: { en: 'Please select payment method', ar: 'الرجاء تحديد طريقة الدفع' },
};

/** Makes an order of carts; refuses what can't be ordered that way, and then changes nothing. */
export function placeOrder(request: Request, rows: SentFields[]): SampleOrder {
  const { world, book, customer, country, body } = request;
  const shipments = rows.map((fields) => readShipment(request, fields));
  const carts = new Set(shipments.map(({ cart }) => cart));
  if (!carts.size) throw new Refusal(texts.empty);
  if (carts.size < rows.length) throw new Refusal(texts.ordered);

  const { sums, unusedCodes } = billFor(request, shipments);
  if (unusedCodes.length) throw new Refusal(unusableCode(unusedCodes[0]!));
  const id = world.newId();
  const order: SampleOrder = {
    id,
    customer: customer.id,
    country,
    language: languageOf(request),
    state: 'placed',
    placed: dayjs(),
    shipments: shipments.map((shipment) => ({
      ...shipment,
      id: shipments.length > 1 ? world.newId() : id,
      watched: 0,
    })),
    sums,
    ...readPlace(request, shipments),
    payment: readPayment(request, sums.subtotal),
    notes: textIn(body.notes),
    recipientName: textIn(body.recipientName),
    giftCard: readGiftCard(request),
  };
  if (sums.due && !isPaidAtDoor(order.payment.method)) order.state = 'unpaid';

  book.orders.unshift(order);
  book.carts = book.carts.filter((cart) => !carts.has(cart));
  if (sums.points.used) customer.points = Number(customer.points) - sums.points.used;
  if (sums.balance) customer.balance = rounded(Number(customer.balance) - sums.balance, country);
  return order;
}

function readShipment(request: Request, fields: SentFields) {
  const isOrdered = ownOrders(request).some(({ shipments }) =>
    shipments.some(({ cart }) => cart.id === numberIn(fields.cart_id)),
  );
  if (isOrdered) throw new Refusal(texts.ordered);
  const cart = cartIn(request, fields);
  checkMinimum(request, cart);
  return {
    cart,
    method: chosenMethod(cart.source, fields.shipping_method_id),
    delivery: readDelivery(cart.source, fields),
  };
}

function checkMinimum(request: Request, cart: SampleCart) {
  const { subtotal, minimum_cart, shop, restaurant } = cartRecord(request, cart);
  const name = (shop ?? restaurant)?.name;
  if (!name || subtotal >= Number(minimum_cart)) return;
  const { currency } = countries[request.country];
  throw new Refusal({
    en: `The minimum order from ${name.en} is ${minimum_cart} ${currency.en}`,
    ar: `الحد الأدنى للطلب من ${name.ar} هو ${minimum_cart} ${currency.ar}`,
  });
}

/** Some carts come without a choice. */
function readDelivery(source: Source, fields: SentFields): OrderedCart['delivery'] {
  if (!deliveryMethods(source).length) return undefined;
  if (!isComplete(fields)) throw new Refusal(texts.delivery);
  const when = orderedTime(source, fields);
  if (!when) throw new Refusal(texts.taken);
  if (!isSacrifice(source)) return when;

  // Left to the butcher.
  if (!textIn(fields.slaughter_day)) return when;
  const slaughterDay = numberIn(fields.slaughter_day);
  if (!slaughterDays.includes(slaughterDay)) throw new Refusal(texts.slaughter);
  if (slaughterDay > Number(when.day)) throw new Refusal(texts.slaughterTooLate);
  return { ...when, slaughterDay };
}

function readPlace(request: Request, shipments: Shipment[]) {
  const { delivery_point_id, address_id } = request.body;
  if (textIn(delivery_point_id)) {
    const deliveryPoint = numberIn(delivery_point_id);
    if (!isDeliveryPoint(request, deliveryPoint)) throw new Refusal(unknownPoint);
    return { deliveryPoint };
  }
  if (textIn(address_id)) {
    const address = ownAddress(request);
    if (!address) throw new Refusal(unknownAddress);
    // As it is now, whatever becomes of it.
    return { address: { ...address } };
  }
  if (!shipments.some(isBrought)) return {};
  throw new Refusal(texts.place);
}

function readPayment(request: Request, subtotal: number): SampleOrder['payment'] {
  const { payment_method, card_id, instalment } = request.body;
  const method = numberIn(payment_method);
  const { payments, instalment: offer } = paymentSettings(subtotal);
  if (!payments.includes(method)) throw new Refusal(texts.payment);
  if (method === PaymentMethod.CreditCard && numberIn(card_id)) {
    return { method, card: ownCard(request, card_id).id };
  }
  if (method !== PaymentMethod.Tamara) return { method };
  const options = offer!.available_payment_labels.map((option) => option.instalment);
  return { method, instalments: options.find((one) => one === numberIn(instalment)) ?? options[0] };
}

const unusableCode = (code: string) => ({
  en: `The code ${code} can not be used for this order`,
  ar: `لا يمكن استخدام الرمز ${code} لهذا الطلب`,
});
