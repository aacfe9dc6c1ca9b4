import { useNavigation } from '@react-navigation/native';

import { _reOrder } from '../cart/cartRequests';
import { grownCart, tabWith } from '../cart/cartRules';
import { currentCarts, loadCarts, tellNotAdded, useCarts } from '../cart/carts';
import { cartsSettled } from '../cart/underWay';
import { strings } from '../core/localisation/Localization';
import { showError, showSuccess } from '../core/messages';
import { originKey } from '../core/requests/server';
import { useBusy } from '../core/requests/useBusy';
import { openSheets } from '../core/routing/openSheets';
import { dispatch } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';

/**
 * Puts the products of an order into the cart once more, as they were chosen. Customers who have gone on
 * meanwhile are only told.
 */
export function useReorder(orderId: number | string, onAdded: () => void) {
  const { isFocused } = useNavigation();
  const { isLoaded } = useCarts();

  return useBusy(async () => {
    const origin = originKey();
    if (!isLoaded) await loadCarts();
    // The id of the order belongs to another one there.
    if (origin !== originKey()) {
      return showError(
        strings('Nothing was ordered, because you are in another section or country now.'),
      );
    }
    const before = currentCarts();
    if (!(await _reOrder(orderId, undefined, tellNotAdded))) return;
    loadCarts();
    await cartsSettled();
    // They are in the cart of another section.
    if (origin !== originKey()) return;
    if (!isFocused() || openSheets.get().length) return showSuccess(strings('reorderProducts'));

    // The cart opens where the products are, which an order doesn't tell.
    const data = tabWith(grownCart(before, currentCarts())?.department);
    dispatch({ type: SessionActionTypes.UPDATE_CART_DEPARTMENT, data });
    onAdded();
  });
}
