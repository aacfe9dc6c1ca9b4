import { loadCarts, tellNotAdded } from '../cart/carts';
import { strings } from '../core/localisation/Localization';
import { showSuccess } from '../core/messages';
import { useBusy } from '../core/requests/useBusy';
import { useAddedSound } from '../platform/useAddedSound';
import { plainLine } from './choices';
import { addProductToCard } from './productRequests';
import type { Product } from './records';

/** Puts one of a product without options into the cart, right from its card, or tells why it can't. */
export function useQuickAdd(product: Product, beforeTelling?: () => void) {
  const playAdded = useAddedSound();
  return useBusy(async () => {
    const isAdded = await addProductToCard(plainLine(product), undefined, (failure) => {
      beforeTelling?.();
      tellNotAdded(failure);
    });
    if (!isAdded) return;
    playAdded();
    showSuccess(strings('Product has been added to your cart'));
    // The card shows its spinner until it knows the quantity.
    await loadCarts();
  });
}
