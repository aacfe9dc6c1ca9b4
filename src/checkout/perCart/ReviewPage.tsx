/*
 * Wraps the parts given as children in a scrolling page that ends with the payment choices, the
 * prices and the order button. useReview turns the carts and options into what is needed here: the
 * prices, the amount due, the waiting flags and the function that completes the order. Choices
 * made on the page are dispatched to the store and not kept locally; the only local state is the
 * height of the price card. While an order is being placed the scrolled content takes no touches.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Cart } from '../../cart/records';
import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import { MainButton } from '../../components/buttons/MainButton';
import { FormScroll } from '../../components/fields/FormScroll';
import { Loaded } from '../../components/lists/Loaded';
import { useGround } from '../../components/useGround';
import { strings } from '../../core/localisation/Localization';
import type { Navigation } from '../../core/routing/routes';
import { dispatch } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import { myColors } from '../../core/theme/Theme';
import { CreditOffers } from '../CreditOffers';
import { DriverTip } from '../DriverTip';
import { PaymentOptions } from '../PaymentOptions';
import { PromoCodes } from '../PromoCodes';
import { PaymentMethod } from '../records';
import { SectionHeader } from '../SectionHeader';
import { CheckoutCard } from './CheckoutCard';
import { OrderNotes } from './OrderNotes';
import { useReview, type ReviewOptions } from './useReview';
import { UseWallet } from './UseWallet';

/**
 * The inherited options are not used up here: they travel on to useReview as a whole, and the page
 * itself reads only hasCodeForEach and hasTip from them.
 */
interface ReviewPageProps extends ReviewOptions {
  carts: readonly Cart[];
  /** What the customer can say about the order. */
  notesTitle: string;
  /** Each part has one beside its title. */
  hasIcons?: boolean;
  /** What is ordered, where and when it comes. */
  children: ReactNode;
}

/** The last page before an order: how it is paid, what it comes to, and the order itself. */
export function ReviewPage({
  carts,
  notesTitle,
  hasIcons = false,
  children,
  ...options
}: ReviewPageProps) {
  const { pop } = useNavigation<Navigation>();
  // The rest object holds whatever was not destructured above, so a new field in ReviewOptions
  // reaches the hook without a change in this component.
  const review = useReview(carts, options);
  // Gives undefined for each name when icons are off, so the headers below need no condition of
  // their own.
  const icon = (name: string) => (hasIcons ? name : undefined);
  const { chosen, codes, offer, points, balance, summary, isPlacing } = review;
  // 220 serves until the prices are first laid out. The height is measured on the inner view,
  // because the outer one would report its own minimum and could never shrink again: a card of 300
  // followed by one of 260 brings the minimum down to 260.
  const [summaryHeight, setSummaryHeight] = useState(220);

  // Points and wallet come before the payment options because they can cover the whole amount, and
  // then the options are left out. The tip needs both hasTip and a credit card as the method. The
  // questions stand outside the scrolled content, so they can still be answered while that content
  // ignores touches during placing.
  return (
    <View style={useGround()}>
      <FormScroll contentContainerStyle={[styles.page, isPlacing && styles.isPlacing]}>
        {children}
        <OrderNotes title={notesTitle} iconSvgName={icon('AdditionalNoteDarvo')} />
        <SectionHeader
          title={strings('Do you have a coupon? Save now')}
          iconSvgName={icon('OfferDarvo')}
        />
        <PromoCodes single={!options.hasCodeForEach} carts={carts} codes={codes} />

        <SectionHeader title={strings('Payment method')} iconSvgName={icon('PaymentMethodDarvo')} />
        <CreditOffers points={points} balance={balance} wallet={UseWallet} />
        {!review.isCovered && (
          <Loaded answer={review.settings}>
            {() => (
              <PaymentOptions
                {...offer}
                total={review.due}
                onChooseInstalment={(data) =>
                  dispatch({ type: CartActionTypes.SET_INSTALMENT_OPTION, data })
                }
                onChooseMethod={(data) =>
                  dispatch({ type: CartActionTypes.SET_PAYMENT_METHOD, data })
                }
              />
            )}
          </Loaded>
        )}
        {options.hasTip && offer.method === PaymentMethod.CreditCard && (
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
        <MainButton
          title={strings('Complete the order')}
          loading={isPlacing || review.isWaiting}
          onPress={review.completeOrder}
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
  page: { gap: 16, padding: 16 },
  // What is chosen now would not be in the order.
  isPlacing: { pointerEvents: 'none' },
  summary: { justifyContent: 'center' },
  button: { width: '100%' },
});
