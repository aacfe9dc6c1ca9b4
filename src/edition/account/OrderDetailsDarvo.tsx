/*
 * Shows one order in full: summary, payment, delivery slot, ordered lines and a button to order
 * again. The route supplies just the order id; the order page turns it into an order and passes
 * that to the render function. From there the loaded component spreads the order's fields over the
 * cards and connects the reorder hook to the button.
 */
import { useNavigation } from '@react-navigation/native';

import { DateAndTimeSelectedCard } from '../../cart/delivery/DateAndTimeSelectedCard';
import { isPaidAtDoor } from '../../checkout/records';
import { SectionHeader } from '../../checkout/SectionHeader';
import { MainButton } from '../../components/buttons/MainButton';
import { strings } from '../../core/localisation/Localization';
import { slotText } from '../../core/localisation/slotText';
import { pages } from '../../core/routing/pages';
import type { ScreenProps } from '../../core/routing/routes';
import { OrderPage } from '../../orders/OrderPage';
import { currentStep } from '../../orders/orderSteps';
import type { Order } from '../../orders/records';
import { useReorder } from '../../orders/useReorder';
import { OrderedLine } from '../checkout/OrderedLine';
import { OrderDetailsCardDarvo } from './OrderDetailsCardDarvo';
import { OrderPaymentDetailsCardDarvo } from './OrderPaymentDetailsCardDarvo';

/** Everything about one order of the market. */
export const OrderDetailsDarvo = ({ route }: ScreenProps<'OrderDetailsDarvo'>) => (
  <OrderPage orderId={route.params.orderId}>{(order) => <LoadedOrder order={order} />}</OrderPage>
);

/**
 * A component of its own because its hooks need the order's id, and hooks may not be called inside
 * the render function given to the order page.
 */
function LoadedOrder({ order }: { order: Order }) {
  const { id, details, time, shipping_method, payment_method } = order;
  const { navigate } = useNavigation();
  // The callback leads to the cart. It looks up the cart page when it runs, not while rendering,
  // and spreads the result into navigate's arguments.
  const [reorder, reordering] = useReorder(id, () => navigate(...pages().cart()));

  // The payment text prefers the order's own payment status and falls back to a translated label
  // when that is missing or empty. The delivery section needs a time or a shipping method; with
  // just one of them it still appears. The lines use their index as key, which suits a list that
  // is not reordered here.
  return (
    <>
      <OrderDetailsCardDarvo
        orderNumber={`#${id}`}
        date={order.created_at}
        orderCount={details.length}
        orderStatus={currentStep(order.status)?.status}
        totalOrderPrice={order.total}
      />
      <OrderPaymentDetailsCardDarvo
        paymentStatus={order.payment_status}
        paymentMethoud={
          order.payment?.status ||
          strings(isPaidAtDoor(payment_method) ? 'CashonDelivery' : 'OnlinePayment')
        }
      />
      {(time || shipping_method) && (
        <>
          <SectionHeader
            title={strings('The day and time of receiving the request')}
            iconSvgName="DeliveryDateTimeDarvo"
          />
          <DateAndTimeSelectedCard
            title={shipping_method?.name}
            date={order.date}
            time={slotText(time)}
            price={order.delivery}
          />
        </>
      )}
      <SectionHeader title={strings('Products')} iconSvgName="Box" />
      {details.map((line, index) => (
        <OrderedLine key={index} line={line} />
      ))}
      <MainButton title={strings('reorder')} loading={reordering} onPress={reorder} />
    </>
  );
}
