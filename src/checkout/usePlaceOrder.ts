import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';

import { loadCarts } from '../cart/carts';
import type { Cart } from '../cart/records';
import { placing } from '../cart/underWay';
import { strings, type TextKey } from '../core/localisation/Localization';
import { originKey } from '../core/requests/server';
import { useBusy } from '../core/requests/useBusy';
import { leadOn } from '../core/routing/leadOn';
import { pages, type Page } from '../core/routing/pages';
import type { Navigation } from '../core/routing/routes';
import { useStayWhile } from '../core/routing/useStayWhile';
import { renewAddresses } from '../location/useOwnAddresses';
import { showAlert } from '../platform/showAlert';
import { createOrder, type OrderOutcome } from './checkoutRequests';
import { currentGiftCard } from './gift/currentGiftCard';
import { orderBody, type OrderBody, type OrderChoices, type OrderDetails } from './orderBody';
import { cardsOf, dueOf, isPaidAtDoor, type CheckoutSummary, type SavedCard } from './records';

/** What is asked for last, where the page itself doesn't ask for a card. */
export interface CardChoice {
  creditCard?: SavedCard;
  /** Lets the payment page keep a new card. */
  saveCard?: boolean;
}

/**
 * Places the order once, at the price that the page shows, and leads to its payment or to the page that
 * says that it is placed.
 */
export function usePlaceOrder(
  carts: readonly Cart[],
  choices: OrderChoices,
  confirmPrice: () => Promise<CheckoutSummary | undefined>,
  details: Omit<OrderDetails, 'giftCard'>,
) {
  const navigation = useNavigation<Navigation>();

  const place = async (card: CardChoice = choices) => {
    const { saveCard = true } = card;
    const origin = originKey();
    // What is typed from now on is not in the order.
    Keyboard.dismiss();
    const price = await confirmPrice();
    // The ids of these carts belong to others there.
    if (origin !== originKey()) {
      return showAlert(
        strings('Nothing was ordered, because you are in another section or country now.'),
      );
    }
    if (!price) return;
    // The chosen card may have been deleted.
    const isCardGone = cardsOf(price)?.every(({ id }) => id !== card.creditCard?.id);
    const creditCard = isCardGone ? undefined : card.creditCard;
    const giftCard = currentGiftCard();
    const body = orderBody(carts, { ...choices, creditCard }, { ...details, giftCard });
    const outcome = await createOrder(body);
    // Whatever the answer, the carts may be gone: then the way leads back, and nobody orders them again.
    loadCarts();
    if (outcome.refusal) {
      renewAddresses();
      return showAlert(outcome.refusal);
    }

    const [text, page] = whatNext(outcome, body, dueOf(price), saveCard);
    // The pages of another country or section know nothing of the order.
    const isShown = origin === originKey() && leadOn(navigation, ...page);
    if (!isShown) showAlert(strings(text));
  };
  const [placeOrder, isPlacing] = useBusy((card?: CardChoice) => placing(() => place(card)));
  useStayWhile(isPlacing);

  return [placeOrder, isPlacing] as const;
}

/** The page that follows an order, and what is said where it can't be shown. */
function whatNext(
  { order }: OrderOutcome,
  body: OrderBody,
  due: number,
  saveCard: boolean,
): [text: TextKey, page: Page] {
  const isCash = isPaidAtDoor(body.payment_method);
  if (!order) {
    const doubt =
      isCash || due === 0
        ? 'We got no answer. Please look at your orders before you order again.'
        : 'order-doubt-unpaid';
    return [doubt, pages().orderDone({ doubt })];
  }
  const { id: orderId, total } = order;
  if (isCash || total === 0) {
    return ['Your order has been submitted successfully', pages().orderDone({ orderId })];
  }
  return [
    'Your order was placed, but is not paid yet. Please contact us to pay it.',
    ['OnlinePaymentWebView', { orderId, cardId: body.card_id, saveCard }],
  ];
}
