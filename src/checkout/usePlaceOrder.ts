import { useNavigation } from '@react-navigation/native';

import { loadCarts } from '../cart/carts';
import type { Cart } from '../cart/records';
import { pages } from '../core/pages';
import type { Navigation } from '../core/routes';
import { dispatch, store } from '../core/store/appStore';
import { useBusy } from '../core/useBusy';
import { useStayWhile } from '../core/useStayWhile';
import { showAlert } from '../platform/showAlert';
import { createOrder } from './checkoutRequests';
import { leadOn } from './leadOn';
import { orderBody, type OrderChoices, type OrderDetails } from './orderBody';
import { PaymentMethod } from './records';

/** Places the order once, and leads to its payment or to the page that says that it is placed. */
export function usePlaceOrder(
  carts: readonly Cart[],
  choices: OrderChoices,
  details: Omit<OrderDetails, 'giftCard'>,
) {
  const navigation = useNavigation<Navigation>();

  const [placeOrder, isPlacing] = useBusy(async () => {
    const { giftCard } = store.getState();
    const body = orderBody(carts, choices, { ...details, giftCard });
    const { order, refusal } = await createOrder(body);
    // Whatever the answer, the carts may be gone: then the way leads back, and nobody orders them again.
    loadCarts();
    if (refusal) return showAlert(refusal);
    if (!order) return leadOn(navigation, ...pages().orderDone({ isUncertain: true }));

    dispatch({ type: 'CLEAR_GIFT_CARD_DATA' });
    const { id: orderId, total } = order;
    if (body.payment_method === PaymentMethod.CashOnDelivery || total === 0) {
      leadOn(navigation, ...pages().orderDone({ orderId }));
    } else {
      leadOn(navigation, 'OnlinePaymentWebView', { orderId, cardId: body.card_id, saveCard: true });
    }
  });
  useStayWhile(isPlacing);

  return [placeOrder, isPlacing] as const;
}
