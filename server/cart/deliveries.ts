/*
 * Serves the delivery steps of a checkout: settings for one or several carts, the pick-up points
 * of an emirate, and the time kept with a cart. The routes run signedIn first, and the two for
 * settings then run withPlace, which can end the request before a cart is looked up. Settings join
 * the delivery rules of the cart's source with the payment rules for its subtotal.
 */
import { Router, type NextFunction, type Request, type Response } from 'express';

import { signedIn } from '../account/signedIn';
import { ownAddresses, unknownAddress } from '../addresses';
import { answer } from '../answer';
import { emirateOf } from '../location';
import { paymentSettings } from '../paymentMethods';
import { Refusal } from '../refusal';
import { listIn, numberIn, textIn, type SentFields } from '../sentFields';
import { subtotalOf } from './cartRecord';
import { isDeliveryPoint, pointsIn } from './deliveryPoints';
import { deliverySettings, isDeliveryTime } from './deliveryRules';

export const unknownPoint = {
  en: 'This pick-up point does not exist',
  ar: 'نقطة الاستلام هذه غير موجودة',
};

const texts = {
  cart: { en: 'This cart does not exist', ar: 'هذه السلة غير موجودة' },
  time: { en: 'Please choose a delivery time', ar: 'من فضلك اختر وقت التوصيل' },
};

/**
 * Looks only among the customer's own carts, so another customer's id is refused like an unknown
 * one.
 */
export function cartIn({ book, customer }: Request, fields: SentFields) {
  const cart = book.cartsOf(customer).find(({ id }) => id === numberIn(fields.cart_id));
  if (!cart) throw new Refusal(texts.cart);
  return cart;
}

/** Lets only those on who have a place to deliver to; it may be chosen later. */
function withPlace(request: Request, response: Response, next: NextFunction) {
  const { address_type, address_id, delivery_pickup_id, delivery_point_id } = request.body;
  if (address_type === 'delivery_points') {
    // The point may come under either name, and the first one wins if both are filled.
    const chosen = textIn(delivery_pickup_id) || textIn(delivery_point_id);
    if (chosen && !isDeliveryPoint(request, Number(chosen))) throw new Refusal(unknownPoint);
    return next();
  }
  const saved = ownAddresses(request);
  // An empty 204 says that there is no address yet; next isn't called, so no settings are worked
  // out.
  if (!saved.length) return void response.status(204).end();
  if (textIn(address_id) && !saved.some(({ id }) => id === numberIn(address_id))) {
    throw new Refusal(unknownAddress);
  }
  next();
}

function settingsOf(request: Request, fields: SentFields) {
  const cart = cartIn(request, fields);
  return {
    cart_id: cart.id,
    ...deliverySettings(cart.source, fields),
    ...paymentSettings(subtotalOf(cart, request.country)),
  };
}

export const deliveries = Router();

deliveries.post('/checkout/settings', signedIn, withPlace, (request, response) => {
  answer(response, settingsOf(request, request.body));
});

deliveries.post('/checkout/settings/multi', signedIn, withPlace, (request, response) => {
  // Object() turns an entry such as null or "x" into an object without a cart_id, which cartIn
  // then refuses.
  const chosen = listIn(request.body.collection).map((fields) => Object(fields) as SentFields);
  answer(response, { settings: chosen.map((fields) => settingsOf(request, fields)) });
});

deliveries.post('/delivery_points', signedIn, (request, response) => {
  const emirate = emirateOf(request);
  answer(response, emirate ? pointsIn(emirate) : []);
});

deliveries.post('/cart/update-time', signedIn, (request, response) => {
  const cart = cartIn(request, request.body);
  const time = textIn(request.body.delivery_time);
  // The text has to equal a slot of one of the cart's methods exactly; no day is considered.
  if (!isDeliveryTime(cart.source, time)) throw new Refusal(texts.time);
  cart.deliveryTime = time;
  answer(response, null);
});
