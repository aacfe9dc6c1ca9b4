import { _reOrder } from '../cart/cartRequests';
import { tellFailure } from '../core/messages';
import { useAppDispatch } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { useBusy } from '../core/useBusy';

/** Puts the products of an order into the cart once more, as they were chosen. */
export function useReorder(orderId: number | string, onAdded: () => void) {
  const dispatch = useAppDispatch();
  const succeeded = () => {
    dispatch({ type: CartActionTypes.CART_RERENDER, status: true });
    onAdded();
  };
  return useBusy(() => _reOrder(orderId, succeeded, tellFailure()));
}
