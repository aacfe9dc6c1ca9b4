/*
 * Gathers the carts of the route, the choices in the cart store and the applied coupon codes into
 * one order, then prices and places it. The sections write what is chosen to the store, and the
 * page draws itself again from there. Carts and choices lead to the price; the amount due then
 * goes to the payment options and to the check for missing choices. The button places the order
 * only when nothing is awaited, nothing is missing and a price is there.
 */
import { StyleSheet, View } from 'react-native';

import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { FormScroll } from '../components/fields/FormScroll';
import { Needed } from '../components/fields/Needed';
import { useMissing } from '../components/fields/useMissing';
import { Loaded } from '../components/lists/Loaded';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { showWarning } from '../core/showWarning';
import { dispatch, useAppSelector } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { defultStyles } from '../core/theme/Theme';
import { CheckoutCartCard } from './CheckoutCartCard';
import { CheckoutPlace } from './CheckoutPlace';
import { GET_PAYMENT_METHODS } from './checkoutRequests';
import { CreditOffers } from './CreditOffers';
import { DriverTip } from './DriverTip';
import { missingChoice } from './missingChoice';
import { Notes } from './Notes';
import { PaymentOptions } from './PaymentOptions';
import { PromoCodes } from './PromoCodes';
import { PaymentMethod } from './records';
import { SectionHeader } from './SectionHeader';
import { Summary } from './Summary';
import { useOrderPrice } from './useOrderPrice';
import { useOwnCarts } from './useOwnCarts';
import { usePlaceOrder } from './usePlaceOrder';
import { usePromoCodes } from './usePromoCodes';

/** What is ordered, where and when it comes, how it is paid and what it costs; and the order itself. */
export function Checkout({ route }: ScreenProps<'Checkout'>) {
  // What remains of the parameters describes a gift: its address, the name of the recipient and
  // whether the giver stays anonymous. These come with the route and not from the store.
  const { seletctedDepartmentcartItems, department, ...gift } = route.params;
  const carts = useOwnCarts(seletctedDepartmentcartItems);
  // The codes are kept for these carts. Those applied go into the choices below, and thus into the
  // price.
  const codes = usePromoCodes(carts);
  // The sheets and the address book write there as well.
  const chosen = useAppSelector(({ cart }) => cart);
  useTitle(strings('Review Order'));

  // The codes and the tip stand after the spread so that they win over what the store holds. A tip
  // of 10 chosen with a credit card is left out once another method is chosen, but this doesn't
  // touch the stored tip.
  const choices = {
    ...chosen,
    codes: Object.values(codes.applied),
    // With another method it can't be taken back.
    driverTip: chosen.paymentMethod === PaymentMethod.CreditCard ? chosen.driverTip : undefined,
  };
  // Asked with the ids of the carts, since the answer is about these carts together. It also
  // brings the instalment plans.
  const payments = useAnswer(
    GET_PAYMENT_METHODS,
    carts.map(({ id }) => id),
  );
  // Takes the whole answer about payments and not just its data. Besides the summary it gives the
  // amount due, the points, the balance and the cards that the sections below show, and the
  // confirmation that placing the order needs.
  const price = useOrderPrice(carts, choices, payments);
  const { summary, due, points, balance, cards, confirmPrice } = price;
  // Until the answer is there, or if it fails, no method counts as offered and there are no
  // instalments.
  const { payments: offered = [], instalment } = payments.data ?? {};
  const instalments = instalment?.available_payment_labels ?? [];
  // The store may still hold a method that these carts don't offer. If it holds a credit card and
  // the answer lists only other methods, this is undefined: no option is marked and the tip
  // section is not drawn.
  const paymentMethod = offered.find((method) => method === chosen.paymentMethod);
  // The checked method replaces the stored one, so both the check for missing choices and the
  // order itself see only a method that is offered.
  const order = { ...choices, paymentMethod };

  const [placeOrder, isPlacing] = usePlaceOrder(carts, order, confirmPrice, {
    department,
    notes: chosen.notes,
    instalments,
    recipientName: gift.addressRecipientName,
    isAnonymous: gift.isAnonymous,
  });
  // Nobody orders at a price that is still on its way.
  const isWaiting = summary.loading || codes.isApplying || payments.loading;
  // One missing choice at most is handed over at a time. Its mark goes to the form, whose sections
  // carry names such as address and payment, and its text goes into the warning.
  const [marks, showMissing] = useMissing([missingChoice(department, carts, order, due)]);
  // The order of these checks matters. A tap while something loads does nothing, as the amount due
  // may still change what is missing. A missing choice is told before the price is looked at. If
  // the price failed to load, the tap asks for it again, and the customer has to tap once more to
  // order.
  const completeOrder = () => {
    if (isWaiting) return;
    const missing = showMissing();
    if (missing) showWarning(missing.text);
    else if (summary.data) placeOrder();
    // Nobody orders without a price.
    else summary.reload();
  };

  // The button shows that it is busy for the same reasons that make completeOrder return early,
  // and also while the order is being placed.
  return (
    <FormScroll
      marks={marks}
      style={defultStyles.containerNew}
      contentContainerStyle={[styles.page, isPlacing && styles.isPlacing]}
    >
      <Needed name="address">
        <CheckoutPlace department={department} giftAddress={gift.selectedGiftAddress} />
      </Needed>
      {carts.map((cart) => (
        <CheckoutCartCard key={cart.id} cart={cart} />
      ))}

      <CreditOffers points={points} balance={balance} />
      <SectionHeader title={strings('Enter the coupon')} />
      <PromoCodes carts={carts} codes={codes} />

      <SectionHeader title={strings('Payment Method')} />
      <Needed name="payment">
        <Loaded answer={payments}>
          {() => (
            <PaymentOptions
              paymentMethods={offered}
              creditCards={cards}
              instalments={instalments}
              total={due}
              method={paymentMethod}
              card={chosen.creditCard}
              instalment={chosen.installmentOption}
              onChooseMethod={(data) =>
                dispatch({ type: CartActionTypes.SET_PAYMENT_METHOD, data })
              }
              onChooseCard={(data) => dispatch({ type: CartActionTypes.SET_PAYMENT_CARD, data })}
              onChooseInstalment={(data) =>
                dispatch({ type: CartActionTypes.SET_INSTALMENT_OPTION, data })
              }
            />
          )}
        </Loaded>
      </Needed>

      <SectionHeader title={strings('Have feedback?')} />
      <Notes
        value={chosen.notes}
        onChangeText={(data) => dispatch({ type: CartActionTypes.SET_NOTES, data })}
      />
      {paymentMethod === PaymentMethod.CreditCard && (
        <DriverTip
          tip={chosen.driverTip}
          onChoose={(data) => dispatch({ type: CartActionTypes.SET_DRIVER_TIP, data })}
        />
      )}

      <View aria-live="polite" style={styles.summary}>
        <Loaded answer={summary}>{(prices) => <Summary prices={prices} />}</Loaded>
      </View>
      <PrimaryButton
        title={strings('Complete the order')}
        loading={isPlacing || isWaiting}
        onPress={completeOrder}
      />
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  // What is chosen now would not be in the order.
  isPlacing: { pointerEvents: 'none' },
  // It keeps its height while it waits, so that nothing moves under the finger.
  summary: { minHeight: 210, justifyContent: 'center' },
});
