import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Cart } from '../../cart/records';
import type { Department } from '../../catalogue/records';
import { DriverTip } from '../DriverTip';
import { PaymentOptions } from '../PaymentOptions';
import { useReview } from './useReview';
import { PointsInput } from '../PointsInput';
import { PromoCodes } from '../PromoCodes';
import { PaymentMethod } from '../records';
import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import { FormScroll } from '../../components/fields/FormScroll';
import { Loaded } from '../../components/lists/Loaded';
import { strings } from '../../core/localisation/Localization';
import type { Navigation } from '../../core/routes';
import { dispatch } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { CheckoutCard } from './CheckoutCard';
import { OrderNotes } from './OrderNotes';
import { SectionHeader } from '../SectionHeader';
import { UseWallet } from './UseWallet';

interface ReviewPageProps {
  carts: readonly Cart[];
  department: Department;
  /** What the customer can say about the order. */
  notesTitle: string;
  hasTip?: boolean;
  /** Each part has one beside its title. */
  hasIcons?: boolean;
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
  hasIcons = false,
  changeDelivery,
  children,
}: ReviewPageProps) {
  const { pop } = useNavigation<Navigation>();
  const review = useReview(carts, { department, hasTip, changeDelivery });
  const icon = (name: string) => (hasIcons ? name : undefined);
  const { chosen, codes, method, points, balance, summary, isPlacing } = review;
  const [summaryHeight, setSummaryHeight] = useState(220);

  return (
    <View style={styles.screen}>
      <FormScroll contentContainerStyle={[styles.page, isPlacing && styles.isPlacing]}>
        {children}
        <OrderNotes title={notesTitle} iconSvgName={icon('AdditionalNoteDarvo')} />
        <SectionHeader
          title={strings('Do you have a coupon? Save now')}
          iconSvgName={icon('OfferDarvo')}
        />
        <PromoCodes single carts={carts} codes={codes} />

        <SectionHeader title={strings('Payment method')} iconSvgName={icon('PaymentMethodDarvo')} />
        {!!points.data?.points && (
          <PointsInput
            points={points.data}
            usePoints={chosen.usePoints}
            onActivate={() => dispatch({ type: CartActionTypes.USE_POINTS, status: true })}
            onDeActivate={() => dispatch({ type: CartActionTypes.USE_POINTS, status: false })}
          />
        )}
        {balance > 0 && (!!points.data || !points.loading) && (
          <UseWallet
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

        {/* It keeps its height while it waits, so that no other button comes under the finger. */}
        <View aria-live="polite" style={[styles.summary, { minHeight: summaryHeight }]}>
          <Loaded answer={summary}>
            {(prices) => (
              <View onLayout={({ nativeEvent }) => setSummaryHeight(nativeEvent.layout.height)}>
                <CheckoutCard prices={prices} />
              </View>
            )}
          </Loaded>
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

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darvoMyColors.grayBG },
  page: { gap: 16, padding: 16 },
  // What is chosen now would not be in the order.
  isPlacing: { pointerEvents: 'none' },
  summary: { justifyContent: 'center' },
  button: { width: '100%' },
});
