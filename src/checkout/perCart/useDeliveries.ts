import { useEffect, useEffectEvent } from 'react';

import { _getCheckoutSettings, type DeliveryRow } from '../../cart/delivery/deliveryRequests';
import { orderPlace } from '../../cart/orderPlace';
import type { Cart, CartDelivery, CheckoutSettings } from '../../cart/records';
import { useAnswer, type Answer } from '../../core/requests/useAnswer';
import { useLastKnown } from '../../core/requests/useLastKnown';
import { useOnReturn } from '../../core/routing/useOnReturn';
import { dispatch, store, useAppSelector } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import {
  commonDelivery,
  commonOffer,
  offerOf,
  settledDelivery,
  type ByItself,
  type DeliveryOffer,
} from './deliveryOffer';

/** When and how the carts can be delivered, for what is chosen so far. Without a saved address nobody knows. */
export function useCartSettings(carts: readonly Cart[]) {
  const chosen = useAppSelector(({ cart }) => cart);
  const rows = carts.map(({ id }): DeliveryRow => {
    const { shippingMethod, selectedDate, selectedDay } = chosen.cartDelivery[id] ?? {};
    return {
      cart_id: id,
      shipping_method_id: shippingMethod?.id,
      date: selectedDate,
      day: selectedDay,
    };
  });
  const answer = useAnswer(
    carts.length ? _getCheckoutSettings : undefined,
    rows,
    chosen.deliveryAddressType,
    orderPlace(chosen).point?.id,
  );
  const lacksAddress = answer.failure?.status === 204;
  return lacksAddress ? { ...answer, data: nothing, failure: undefined } : answer;
}

const nothing: CheckoutSettings[] = [];

/** Writes into the choices of these carts. */
export function chooseDelivery(carts: readonly Pick<Cart, 'id'>[], change: CartDelivery) {
  const { cartDelivery } = store.getState().cart;
  const changed = carts.map(({ id }) => [id, { ...cartDelivery[id], ...change }]);
  const data = { ...cartDelivery, ...Object.fromEntries(changed) };
  dispatch({ type: CartActionTypes.CART_INIT, data });
}

/** How some carts are delivered that are settled together, most often one. */
export interface Delivery {
  carts: readonly Cart[];
  chosen: CartDelivery;
  /** Unknown until the server has told. */
  offer?: DeliveryOffer;
}

/** For what offers a choice of a delivery. */
export interface DeliveryChoiceProps {
  delivery: Delivery;
  /** What the server says of the last choice. */
  answer: Answer<unknown>;
}

/**
 * How each cart is delivered that has to be, and how all of them are. The server is asked again after each method and
 * day; meanwhile its last answer stands.
 */
export function useDeliveries(ordered: readonly Cart[], byItself?: ByItself) {
  const carts = ordered.filter(({ checkout_directly }) => !checkout_directly);
  const chosen = useAppSelector(({ cart }) => cart.cartDelivery);
  const answer = useCartSettings(carts);
  // A time may be taken meanwhile.
  useOnReturn(answer.reload);
  const settings = useLastKnown(answer.data);
  const deliveries = carts.map((cart): Delivery => {
    const delivery = chosen[cart.id] ?? {};
    const ofCart = settings?.find(({ cart_id }) => cart_id === cart.id);
    return { carts: [cart], chosen: delivery, offer: ofCart && offerOf(ofCart, delivery) };
  });

  // What is not offered any more can't stay chosen.
  const settle = useEffectEvent(() => {
    for (const { carts: own, chosen: before, offer } of deliveries) {
      const after = offer && settledDelivery(offer, before, byItself);
      if (after && JSON.stringify(after) !== JSON.stringify(before)) chooseDelivery(own, after);
    }
  });
  useEffect(() => {
    if (answer.data) settle();
  }, [answer.data]);

  const offers = deliveries.flatMap(({ offer }) => offer ?? []);
  const together: Delivery = {
    carts,
    chosen: commonDelivery(deliveries.map((delivery) => delivery.chosen)),
    offer: offers.length < carts.length ? undefined : commonOffer(offers),
  };
  return { deliveries, together, answer: { ...answer, data: settings } };
}
