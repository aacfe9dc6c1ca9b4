import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { Department } from '../catalogue/records';
import { SuccessModal } from '../components/modals/SuccessModal';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { useBusy } from '../core/requests/useBusy';
import { pages } from '../core/routing/pages';
import type { Navigation } from '../core/routing/routes';
import { usePrice } from '../core/usePrice';
import { _checkMinimum, cartsIn, sellerOf } from './cartRules';
import { clearCart, currentCarts } from './carts';
import type { Cart } from './records';
import { cartsSettled } from './underWay';

/**
 * The button under the carts of a tab. It goes on once the server holds what the page shows and every
 * shop delivers; else its notice says which one doesn't.
 */
export function useCompleteOrder(tab: Department, goOn: () => void) {
  const { isFocused } = useNavigation();
  const [tooSmall, setTooSmall] = useState<Cart>();

  const [completeOrder, isWaiting] = useBusy(async () => {
    if (!(await cartsSettled()) || !isFocused()) return;
    const carts = cartsIn(tab, currentCarts());
    // The last product may have been on its way out.
    if (!carts.length) return;
    const cart = _checkMinimum(carts);
    if (cart) setTooSmall(cart);
    else goOn();
  });

  return {
    completeOrder,
    isWaiting,
    notice: tooSmall && <TooSmall cart={tooSmall} onClose={() => setTooSmall(undefined)} />,
  };
}

/** Says from what amount on the shop delivers, and offers to fill its cart or to give it up. */
function TooSmall({ cart, onClose }: { cart: Cart; onClose: () => void }) {
  const { navigate } = useNavigation<Navigation>();
  const price = usePrice();
  const { department, minimum_cart = 0 } = cart;
  const restaurant = cart.shop ?? cart.restaurant;

  const clear = () => {
    onClose();
    clearCart(cart);
  };
  const shopOn = () => {
    onClose();
    const page = restaurant
      ? pages().shop(restaurant)
      : department && pages().department(department);
    if (page) navigate(...page);
  };

  return (
    <SuccessModal
      isVisible
      renderBtn="List"
      title={strings('MinimumOrderTitle')}
      description={joinParts(
        [
          strings('MinimumOrderMsg_1'),
          sellerOf(cart, strings('Kalvora')),
          strings('MinimumOrderMsg_2'),
          price(minimum_cart),
        ],
        ' ',
      )}
      leftTitle={strings('Cancel & Clear cart')}
      leftAction={clear}
      rightTitle={strings('Continue Shopping')}
      rightAction={shopOn}
      onClose={onClose}
    />
  );
}
