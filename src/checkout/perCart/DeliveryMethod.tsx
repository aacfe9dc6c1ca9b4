/*
 * Shows one shipping method as a card with its price and hands it to chooseDelivery on a tap. The
 * whole method is passed, not just its id, because ChosenDelivery later reads its name and price.
 */
import { ShipingCard } from '../../cart/delivery/ShipingCard';
import type { ShippingMethod } from '../../cart/records';
import { chooseDelivery, type Delivery } from './useDeliveries';

/** A way that can be chosen for a delivery. */
export const DeliveryMethod = ({
  delivery: { carts, chosen },
  method,
}: {
  delivery: Delivery;
  method: ShippingMethod;
}) => (
  <ShipingCard
    title={method.name}
    price={method.price}
    checked={method.id === chosen.shippingMethod?.id}
    onPress={() => chooseDelivery(carts, { shippingMethod: method })}
  />
);
