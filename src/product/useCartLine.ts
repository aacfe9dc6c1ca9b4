import { changeQuantity, useCarts, useQuantity } from '../cart/carts';
import type { Product } from './records';

/** How much of a product is in the cart, how to change that, and whether a change is under way. */
export function useCartLine({ id, cart }: Product) {
  const { carts, isLoaded } = useCarts();
  const lines = carts.flatMap(({ details }) => details);
  // Before the carts are loaded, the product tells what they held when it came.
  const line = isLoaded
    ? lines.find(({ product }) => product.id === id)
    : cart && { id: cart.cart_details_id, quantity: cart.quantity };

  const { quantity, isChanging } = useQuantity(line);
  return {
    quantity,
    /** One after the other: the card shows no number meanwhile. */
    change: (wanted: number) => line && !isChanging && changeQuantity(line.id, wanted),
    changing: isChanging,
  };
}
