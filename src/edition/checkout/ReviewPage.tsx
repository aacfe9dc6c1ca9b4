/*
 * Puts together the last step before an order: the content given by the screen, notes, coupons,
 * ways to pay, a tip, the summary of prices and the buttons. What the customer chooses isn't kept
 * here; most of it is dispatched to the app store and shown again from the chosen values that
 * useReview returns. That hook also supplies the balances, the payment methods and the function
 * that places the order, so this component decides mainly what is visible and when.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Cart } from '../../cart/records';
import type { Department } from '../../catalogue/records';
import { DriverTip } from '../../checkout/DriverTip';
import { PaymentOptions } from '../../checkout/PaymentOptions';
import { useReview } from '../../checkout/perCart/useReview';
import { PromoCodes } from '../../checkout/PromoCodes';
import { PaymentMethod } from '../../checkout/records';
import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import { FormScroll } from '../../components/fields/FormScroll';
import { TextArea } from '../../components/fields/TextArea';
import { Loaded } from '../../components/lists/Loaded';
import { strings } from '../../core/localisation/Localization';
import type { Navigation } from '../../core/routes';
import { dispatch } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { CheckoutCardDarvo } from './CheckoutCardDarvo';
import { SectionHeaderMarketCheckout } from './SectionHeaderMarketCheckout';
import { UsePoints } from './UsePoints';
import { UseWalletDarvo } from './UseWalletDarvo';

interface ReviewPageProps {
  carts: readonly Cart[];
  department: Department;
  /** What the customer can say about the order. */
  notesTitle: string;
  /**
   * Allows the tip, which appears only if the payment method is also the credit card. It goes to
   * useReview as well, so that both work from the same answer.
   */
  hasTip?: boolean;
  /** Leads to where the deliveries were chosen. */
  changeDelivery: () => void;
  /** What is ordered, where and when it comes. */
  children: ReactNode;
}

/** The last page before an order of the market: how it is paid, what it comes to, and the order itself. */
export function ReviewPage({
  carts,
  department,
  notesTitle,
  hasTip = false,
  changeDelivery,
  children,
}: ReviewPageProps) {
  const { pop } = useNavigation<Navigation>();
  // The hook gets changeDelivery too, though nothing on this page calls it directly; the links to
  // the deliveries are in the children.
  const review = useReview(carts, { department, hasTip, changeDelivery });
  const { chosen, codes, method, points, balance, summary, isPlacing } = review;

  // Points are offered if there are any. The wallet needs a balance above 0 and waits until the
  // points have answered or stopped loading, so the points don't push it down when they arrive; if
  // they fail, it still appears. The payment methods are left out once the order is covered, and
  // otherwise wait for the settings. Cancelling leaves two screens at once. The questions stand
  // outside the scrolling form, so they neither scroll with it nor lose touch while the order is
  // placed.
  return (
    <View style={styles.screen}>
      <FormScroll contentContainerStyle={[styles.page, isPlacing && styles.isPlacing]}>
        {children}
        <SectionHeaderMarketCheckout title={notesTitle} />
        <TextArea
          label={notesTitle}
          value={chosen.notes}
          onChangeText={(data) => dispatch({ type: CartActionTypes.SET_NOTES, data })}
        />
        <SectionHeaderMarketCheckout title={strings('Do you have a coupon? Save now')} />
        <PromoCodes single carts={carts} codes={codes} />

        <SectionHeaderMarketCheckout title={strings('Payment method')} />
        {!!points.data?.points && (
          <UsePoints
            points={points.data.points}
            equalCash={points.data.discount}
            activatePoints={chosen.usePoints}
            onActivate={() => dispatch({ type: CartActionTypes.USE_POINTS, status: true })}
            onDeActivate={() => dispatch({ type: CartActionTypes.USE_POINTS, status: false })}
          />
        )}
        {balance > 0 && (!!points.data || !points.loading) && (
          <UseWalletDarvo
            amount={balance}
            walletApplied={chosen.useWallet}
            onActivate={() => dispatch({ type: CartActionTypes.USE_WALLET, status: true })}
            onDeActivate={() => dispatch({ type: CartActionTypes.USE_WALLET, status: false })}
          />
        )}
        {!review.isCovered && (
          <Loaded answer={review.settings}>
            {() => (
              <PaymentOptions
                paymentMethods={review.paymentMethods}
                total={review.due}
                method={method}
                onChooseMethod={(data) =>
                  dispatch({ type: CartActionTypes.SET_PAYMENT_METHOD, data })
                }
              />
            )}
          </Loaded>
        )}
        {hasTip && method === PaymentMethod.CreditCard && (
          <DriverTip
            tip={chosen.driverTip}
            onChoose={(data) => dispatch({ type: CartActionTypes.SET_DRIVER_TIP, data })}
          />
        )}

        <View aria-live="polite" style={styles.summary}>
          <Loaded answer={summary}>{(prices) => <CheckoutCardDarvo prices={prices} />}</Loaded>
        </View>
        <CustomButtonDarvo
          title={strings('Complete the order')}
          loading={isPlacing || review.isWaiting}
          onPress={review.completeOrder}
          style={styles.button}
        />
        <CustomButtonDarvo
          opionalButton
          title={strings('cancel')}
          color={myColors.red}
          onPress={() => pop(2)}
          style={styles.button}
        />
      </FormScroll>
      {review.questions}
    </View>
  );
}

/**
 * The style for placing is added to the content of the form, so it blocks the fields, the choices
 * and both buttons together, cancel included. A new control that must stay usable during that time
 * belongs outside the form.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darvoMyColors.grayBG },
  page: { gap: 16, padding: 16 },
  // What is chosen now would not be in the order.
  isPlacing: { pointerEvents: 'none' },
  // It keeps its height while it waits, so that nothing moves under the finger.
  summary: { minHeight: 220, justifyContent: 'center' },
  button: { width: '100%' },
});
