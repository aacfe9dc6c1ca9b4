import type { useLoginPrompt } from '../auth/useLoginPrompt';
import { changeQuantity, useCarts, useQuantity } from '../cart/carts';
import type { CartItem } from '../cart/records';
import { strings } from '../core/localisation/Localization';
import type { Product } from './records';

type Gate = ReturnType<typeof useLoginPrompt>['whenSignedIn'];

/**
 * How much of a product is in the cart, and the buttons on its card that change it. `onChanged` is called
 * when the server has taken over another quantity.
 */
export function useCartLine(
  { id, name = '', shop, cart }: Product,
  whenSignedIn: Gate,
  onChanged?: () => void,
) {
  const { carts, isLoaded } = useCarts();
  // The card names a seller, and others may sell the same.
  const isOfSeller = (line: CartItem) => !shop?.id || !line.shop?.id || line.shop.id === shop.id;
  // Chosen in several ways it has several lines, of which the product names one.
  const lines = carts
    .flatMap(({ details }) => details)
    .filter((one) => one.product.id === id && isOfSeller(one));
  const named = lines.find((one) => one.id === cart?.cart_details_id) ?? lines[0];
  // Before the carts are loaded, the product tells what they held when it came.
  const line = isLoaded ? named : cart && { id: cart.cart_details_id, quantity: cart.quantity };

  const { quantity: own, isChanging } = useQuantity(line);
  const inOthers = lines.filter((one) => one !== named).map((one) => one.quantity ?? 1);
  const quantity = inOthers.reduce((sum, one) => sum + one, own);
  /** One after the other: the card shows no number meanwhile. */
  const change = (wanted: number) =>
    whenSignedIn(() => {
      if (line && !isChanging) changeQuantity(line.id, wanted, wanted ? onChanged : undefined);
    });
  return {
    quantity,
    more: {
      label: strings('{{count}} in cart, one more {{name}}', { count: quantity, name }),
      onPress: change(own + 1),
    },
    less: {
      label: strings('One less {{name}}', { name }),
      // Less than one takes the line out.
      onPress: change(own < 2 ? 0 : own - 1),
    },
    changing: isChanging,
  };
}
