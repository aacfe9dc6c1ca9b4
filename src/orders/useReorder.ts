import { useNavigation } from '@react-navigation/native';

import { _reOrder } from '../cart/cartRequests';
import { loadCarts } from '../cart/carts';
import { strings } from '../core/localisation/Localization';
import { showSuccess, tellFailure } from '../core/messages';
import { openSheets } from '../core/openSheets';
import { useBusy } from '../core/useBusy';

/**
 * Puts the products of an order into the cart once more, as they were chosen. Customers who have gone on
 * meanwhile are only told.
 */
export function useReorder(orderId: number | string, onAdded: () => void) {
  const { isFocused } = useNavigation();
  const succeeded = () => {
    loadCarts();
    if (isFocused() && !openSheets.get().length) onAdded();
    else showSuccess(strings('reorderProducts'));
  };
  return useBusy(() => _reOrder(orderId, succeeded, tellFailure()));
}
