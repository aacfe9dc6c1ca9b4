import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { Cart } from '../../cart/records';
import type { Department } from '../../catalogue/records';
import { SuccessModal } from '../../components/modals/SuccessModal';
import { readText } from '../../core/deviceStorage';
import { strings } from '../../core/localisation/Localization';
import { showError, tellFailure } from '../../core/messages';
import type { Navigation } from '../../core/routes';
import { showWarning } from '../../core/showWarning';
import { StorageKeys } from '../../core/StorageKeys';
import { dispatch, store, useAppSelector } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import type { CartState } from '../../core/store/cartReducer';
import { useLastKnown } from '../../core/useLastKnown';
import { getCheckout } from '../checkoutRequests';
import { currentGiftCard } from '../gift/currentGiftCard';
import { hasGift, isScheduled, needsDelivery, needsPlace } from '../missingChoice';
import { reviewBody } from '../orderBody';
import { codesOf, PaymentMethod, type CheckoutSummary } from '../records';
import { useOrderPrice } from '../useOrderPrice';
import { usePlaceOrder, type CardChoice } from '../usePlaceOrder';
import { firstTaker, usePromoCodes } from '../usePromoCodes';
import { CreditCardsListModal } from './CreditCardsListModal';
import { hasBegun } from './deliveryOffer';
import { SaveCreditCardModal } from './SaveCreditCardModal';
import { shipmentFields } from './shipmentFields';
import { useCartSettings } from './useDeliveries';

const { CreditCard, Tamara } = PaymentMethod;
const known: number[] = Object.values(PaymentMethod);

/** What keeps an order from being placed. */
const notices = {
  code: 'This voucher is not available',
  time: 'Can not Addd Order In This Time',
  ban: 'The user is banned',
} as const;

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
  const [notice, setNotice] = useState<keyof typeof notices>();
  const [isAskingCard, setIsAskingCard] = useState(false);

  const settings = useCartSettings(carts);
  const { payments: ofFirst = [], instalment } = settings.data?.[0] ?? {};
  // Those of the whole come with its price, which depends on the way to pay.
  const [payments = ofFirst, setPayments] = useState<number[]>();
  const instalments = hasInstalments ? instalment?.available_payment_labels : undefined;
  const installmentOption = instalments?.find(
    (option) => option.instalment === chosen.installmentOption?.instalment,
  );
  const methods = payments.filter(
    (id) => known.includes(id) && (id !== Tamara || !!instalments?.length),
  );
  const paymentMethods = methods.length ? methods : [CreditCard];
  const method =
    paymentMethods.find((id) => id === chosen.paymentMethod) ??
    paymentMethods[1] ??
    paymentMethods[0];

  const refuseCode = () => setNotice('code');
  const findTaker: typeof firstTaker = async (_, code) => {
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
  const choices = {
    ...chosen,
    codes: Object.values(codes.applied),
    driverTip: hasTip && method === CreditCard ? chosen.driverTip : undefined,
  };
  const price = useOrderPrice(carts, choices, settings, reviewBody);
  const { summary, due, cards, confirmPrice } = price;
  const ofAll = summary.data?.payments;
  if (ofAll?.length && ofAll.join() !== payments.join()) setPayments(ofAll);
  // While the next price is on its way, the ways to pay neither come nor go.
  const isCovered = (useLastKnown(due) ?? NaN) <= 0;
  const paymentMethod = isCovered ? undefined : method;

  const { addressRecipientName = '' } = useAppSelector(currentGiftCard);
  const order = { ...choices, paymentMethod };
  const [placeOrder, isPlacing] = usePlaceOrder(carts, order, confirmPrice, {
    department,
    notes: chosen.notes,
    recipientName: hasGift(department, carts) ? addressRecipientName.trim() : undefined,
    shipmentFields,
  });
  const isWaiting = summary.loading || settings.loading || codes.isApplying;

  const completeOrder = (card?: CardChoice) => {
    if (isWaiting) return;
    const missing = missingDelivery(carts, department, chosen);
    const isLate = carts.some(({ id }) => hasBegun(chosen.cartDelivery[id] ?? {}));
    const isCodeOver = choices.codes.length > 0 && !!summary.data && isRefused(summary.data);
    const isBanned = Number(readText(StorageKeys.IsBan)) === 1;
    setIsAskingCard(false);
    // Nobody orders without a price.
    if (!summary.data) summary.reload();
    else if (!settings.data) settings.reload();
    else if (missing) {
      showError(missing);
      changeDelivery();
    } else if (isCodeOver) {
      dispatch({ type: CartActionTypes.SET_PROMO_CODES, data: {} });
      setNotice('code');
    } else if (isLate) setNotice('time');
    else if (isBanned) setNotice('ban');
    else if (paymentMethod === Tamara && !installmentOption) {
      showWarning(strings('Select instalment option'));
    } else if (paymentMethod === CreditCard && !card) setIsAskingCard(true);
    // Nobody has said that a card may be kept.
    else placeOrder(card ?? { saveCard: false });
  };

  const closeNotice = () => {
    setNotice(undefined);
    if (notice === 'time') changeDelivery();
    if (notice === 'ban') popToTop();
  };
  const closeCards = () => setIsAskingCard(false);

  return {
    ...price,
    chosen,
    codes,
    settings,
    paymentMethods,
    instalments,
    method,
    isCovered,
    isPlacing,
    isWaiting,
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
          title={notice && strings(notices[notice])}
          rightTitle={strings('OK')}
          rightAction={closeNotice}
          onClose={closeNotice}
        />
      </>
    ),
  };
}

/** A code may run out while the page is open. */
function isRefused(prices: CheckoutSummary) {
  const told = codesOf(prices).filter((code) => !!code);
  return told.length > 0 && !told.some(({ exists }) => exists);
}

/** Another phone may have deleted the address, or filled the cart anew. */
function missingDelivery(
  carts: readonly Cart[],
  department: Department,
  { selectedAddress, cartDelivery }: Pick<CartState, 'selectedAddress' | 'cartDelivery'>,
) {
  const delivered = carts.filter(({ checkout_directly }) => !checkout_directly);
  if (delivered.length && needsPlace(department) && !selectedAddress) {
    return strings('Please select your delivery address');
  }
  return !needsDelivery(department) || delivered.every(({ id }) => isScheduled(cartDelivery[id]))
    ? undefined
    : strings('Please select delivery date and time');
}
