import { editCart, removeFromCart } from '../cart/cartRequests';
import { heldValue } from '../core/heldValue';
import { useAppDispatch } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { useBusy } from '../core/useBusy';
import type { CartLine, Product } from './records';

/** Quantities that were changed since the server told of a line. Cards that scroll away forget theirs. */
const changed = heldValue<ReadonlyMap<CartLine, number>>(new Map());

/** How much of a product is in the cart, how to change that, and whether a change is under way. */
export function useCartLine({ cart }: Product) {
  const dispatch = useAppDispatch();
  const quantity = changed.usePart((lines) => cart && (lines.get(cart) ?? cart.quantity ?? 1)) ?? 0;

  const [change, changing] = useBusy(async (wanted: number) => {
    if (!cart) return;
    const { cart_details_id } = cart;
    const show = () => {
      changed.set(new Map(changed.get()).set(cart, wanted));
      dispatch({ type: CartActionTypes.CART_RERENDER, status: true });
    };
    await (wanted > 0
      ? editCart(cart_details_id, wanted, show)
      : removeFromCart({ cartDetailsId: cart_details_id }, show));
  });
  return { quantity, change, changing };
}
