/*
 * Takes settled carts through the last step: settings and price yield the ways to pay, and a press
 * on the order button meets an obstacle, asks for a card, or places the order. Price and payment
 * depend on each other: the method decides whether a tip is priced, and the priced answer may
 * replace the list from which the method is picked. completeOrder may run twice for one order,
 * first without a card and again from a card window. The page has to render the returned
 * questions, or neither card windows nor notices can appear.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { Cart } from '../../cart/records';
import type { Department } from '../../catalogue/records';
import { SuccessModal } from '../../components/modals/SuccessModal';
import { readText } from '../../core/deviceStorage';
import { strings, type TextKey } from '../../core/localisation/Localization';
import { showError, tellFailure } from '../../core/messages';
import { useLastKnown } from '../../core/requests/useLastKnown';
import type { Navigation } from '../../core/routing/routes';
import { showWarning } from '../../core/showWarning';
import { StorageKeys } from '../../core/StorageKeys';
import { dispatch, store, useAppSelector } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import { getCheckout } from '../checkoutRequests';
import { currentGiftCard } from '../gift/currentGiftCard';
import { hasGift } from '../missingChoice';
import { reviewBody } from '../orderBody';
import { codesOf, PaymentMethod } from '../records';
import { useOrderPrice } from '../useOrderPrice';
import { usePlaceOrder, type CardChoice } from '../usePlaceOrder';
import { firstTaker, usePromoCodes } from '../usePromoCodes';
import { CreditCardsListModal } from './CreditCardsListModal';
import { obstacleTo, type Obstacle } from './obstacle';
import { paymentOffer } from './paymentOffer';
import { SaveCreditCardModal } from './SaveCreditCardModal';
import { shipmentFields } from './shipmentFields';
import { useCartSettings } from './useDeliveries';

const { CreditCard } = PaymentMethod;

/**
 * As a Record over Obstacle it stops compiling when an obstacle is added without a text.
 */
const obstacles: Record<Obstacle, TextKey> = {
  address: 'Please select your delivery address',
  delivery: 'Please select delivery date and time',
  code: 'This voucher is not available',
  time: 'Can not Addd Order In This Time',
  ban: 'The user is banned',
  instalment: 'Select instalment option',
};

export interface ReviewOptions {
  department: Department;
  hasTip?: boolean;
  /** Offers to pay with Tamara. */
  hasInstalments?: boolean;
  /** Takes a code for each cart, in place of one for all. */
  hasCodeForEach?: boolean;
  /** Leads to where the deliveries were chosen. */
  changeDelivery: () => void;
}

/** The last step of an order whose carts were settled one by one: what it costs, how it is paid, and placing it. */
export function useReview(
  carts: readonly Cart[],
  {
    department,
    hasTip = false,
    hasInstalments = false,
    hasCodeForEach = false,
    changeDelivery,
  }: ReviewOptions,
) {
  const { popToTop } = useNavigation<Navigation>();
  const chosen = useAppSelector(({ cart }) => cart);
  const [notice, setNotice] = useState<Obstacle>();
  const [isAskingCard, setIsAskingCard] = useState(false);

  const settings = useCartSettings(carts);
  // Only the first cart's settings count here, and they serve until a price brings ways to pay for
  // the whole.
  const { payments: ofFirst = [], instalment } = settings.data?.[0] ?? {};
  // Those of the whole come with its price, which depends on the way to pay.
  const [payments = ofFirst, setPayments] = useState<number[]>();
  // Stays empty unless the page offers instalments, and an empty list makes paymentOffer leave
  // Tamara out.
  const instalments = (hasInstalments && instalment?.available_payment_labels) || [];
  const offer = paymentOffer(payments, instalments, chosen);
  const { method } = offer;

  const refuseCode = () => setNotice('code');
  // Asks once for all carts and takes the first position whose code exists: if only the second
  // entry does, index 1 gives the second cart. This relies on the answer keeping the order of the
  // carts. A failed request ends without the notice for a refused code.
  const findTaker: typeof firstTaker = async (_, code) => {
    // Read at the moment of asking, since the choices of this render may be outdated by then.
    const body = reviewBody(carts, { ...store.getState().cart, codes: [code] });
    const answer = await getCheckout(body, undefined, tellFailure());
    if (!answer) return undefined;
    const index = codesOf(answer.data).findIndex((one) => one?.exists);
    if (index < 0) refuseCode();
    return carts[index] && { cartId: carts[index].id, code: codesOf(answer.data)[index]?.code };
  };
  const codes = usePromoCodes(
    carts,
    hasCodeForEach ? (inTurn, code) => firstTaker(inTurn, code, refuseCode) : findTaker,
  );
  // The tip hangs on method, not on paymentMethod below, so it stays in the price when nothing is
  // left to pay.
  const choices = {
    ...chosen,
    codes: Object.values(codes.applied),
    driverTip: hasTip && method === CreditCard ? chosen.driverTip : undefined,
  };
  const price = useOrderPrice(carts, choices, settings, reviewBody);
  const { summary, due, cards, confirmPrice } = price;
  const ofAll = summary.data?.payments;
  // Setting state while rendering makes React render again at once. Comparing the joined lists
  // ends that, as "1,2" equals "1,2" the second time.
  if (ofAll?.length && ofAll.join() !== payments.join()) setPayments(ofAll);
  // While the next price is on its way, the ways to pay neither come nor go.
  const isCovered = (useLastKnown(due) ?? NaN) <= 0;
  // An unknown due becomes NaN, which is not <= 0, so an order without a price is not taken as
  // covered. Without a method, neither a card nor an instalment is asked for.
  const paymentMethod = isCovered ? undefined : method;

  const { addressRecipientName = '' } = useAppSelector(currentGiftCard);
  const order = { ...choices, paymentMethod, installmentOption: offer.instalment };
  const [placeOrder, isPlacing] = usePlaceOrder(carts, order, confirmPrice, {
    department,
    notes: chosen.notes,
    recipientName: hasGift(department, carts) ? addressRecipientName.trim() : undefined,
    shipmentFields,
  });
  const isWaiting = summary.loading || settings.loading || codes.isApplying;

  const completeOrder = (card?: CardChoice) => {
    if (isWaiting) return;
    setIsAskingCard(false);
    // Nobody orders without a price.
    if (!summary.data) return summary.reload();
    // Such a press only loads the settings again; the customer has to press once more.
    if (!settings.data) return settings.reload();
    const isBanned = Number(readText(StorageKeys.IsBan)) === 1;
    // Checked before a card is asked for and again once it is given, as things may change in
    // between.
    const obstacle = obstacleTo(order, carts, department, summary.data, isBanned);
    if (obstacle) tell(obstacle);
    else if (paymentMethod === CreditCard && !card) setIsAskingCard(true);
    // Nobody has said that a card may be kept.
    else placeOrder(card ?? { saveCard: false });
  };

  const tell = (obstacle: Obstacle) => {
    const text = strings(obstacles[obstacle]);
    if (obstacle === 'instalment') showWarning(text);
    else if (obstacle === 'address' || obstacle === 'delivery') {
      showError(text);
      changeDelivery();
    } else {
      // All codes can go, because obstacleTo reports this only when none of them exists.
      if (obstacle === 'code') dispatch({ type: CartActionTypes.SET_PROMO_CODES, data: {} });
      setNotice(obstacle);
    }
  };

  const closeNotice = () => {
    setNotice(undefined);
    // notice still holds the value of this render, although its reset has been requested.
    if (notice === 'time') changeDelivery();
    if (notice === 'ban') popToTop();
  };
  const closeCards = () => setIsAskingCard(false);

  return {
    ...price,
    chosen,
    codes,
    settings,
    offer,
    isCovered,
    isPlacing,
    isWaiting,
    // Wrapped so that a press event is not taken for a card.
    completeOrder: () => completeOrder(),
    /** What the page asks and says in front of everything else. */
    questions: (
      <>
        {cards.length > 0 ? (
          <CreditCardsListModal
            isVisible={isAskingCard}
            cardsData={cards}
            onClose={closeCards}
            completeOrder={(creditCard, saveCard) => completeOrder({ creditCard, saveCard })}
          />
        ) : (
          <SaveCreditCardModal
            isVisible={isAskingCard}
            onClose={closeCards}
            completeOrder={(saveCard) => completeOrder({ saveCard })}
          />
        )}
        <SuccessModal
          isVisible={!!notice}
          title={notice && strings(obstacles[notice])}
          rightTitle={strings('OK')}
          rightAction={closeNotice}
          onClose={closeNotice}
        />
      </>
    ),
  };
}
