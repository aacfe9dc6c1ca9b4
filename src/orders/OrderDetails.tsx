/*
 * Puts together the page of a single order from the cards for its summary, address, progress and
 * products, followed by the ways to order again and to rate. OrderPage loads the order by the id
 * from the route and calls back with it, and LoadedOrder does the rest. The bill, the tracking map
 * and the cart are other screens, reached by navigation with what they need as parameters.
 */
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { Text } from '../components/Text';
import { whiteBox } from '../components/whiteBox';
import { buildSettings } from '../core/buildSettings';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import type { ScreenProps } from '../core/routing/routes';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { addressText, buildingText } from '../location/addressText';
import { LocationCard } from '../location/LocationCard';
import { OrderDetailsCard } from './OrderDetailsCard';
import { OrderedLine } from './OrderedLine';
import { OrderPage } from './OrderPage';
import { OrderStatusWithMap } from './OrderStatusWithMap';
import { currentStep } from './orderSteps';
import { receiptAddress } from './receiptAddress';
import type { Order } from './records';
import { useOrderRating } from './useOrderRating';
import { useReorder } from './useReorder';

/** Everything about one order. */
export const OrderDetails = ({ navigation, route }: ScreenProps<'OrderDetails'>) => (
  <OrderPage orderId={route.params.orderId}>
    {(order) => <LoadedOrder order={order} navigation={navigation} />}
  </OrderPage>
);

interface LoadedOrderProps extends Pick<ScreenProps<'OrderDetails'>, 'navigation'> {
  order: Order;
}

/**
 * A component of its own because its hooks need the order's id. They couldn't be called from the
 * callback of OrderPage, which runs only when there is an order.
 */
function LoadedOrder({ order, navigation }: LoadedOrderProps) {
  const { id, address, driver, time, status, details } = order;
  // storeQuestion has to be rendered for the hook to show it, which is why it ends the page; rate
  // starts from the button above it.
  const { rate, storeQuestion } = useOrderRating();
  // The callback leads to the cart. It asks pages() when it runs, not when the page is drawn.
  const [reorder, reordering] = useReorder(id, () => navigation.navigate(...pages().cart()));

  const openBill = () =>
    navigation.navigate('OrderInvoice', { uri: receiptAddress(id), orderId: id });
  // Hands over the order's values as they were last rendered here. Without a current step,
  // statusId is undefined.
  const track = () =>
    navigation.navigate('TrackingOrderMap', {
      orderId: id,
      address,
      time,
      driver,
      statusId: currentStep(status)?.id,
    });

  // An order without an address loses its LocationCard, and OrderStatusWithMap disables its press,
  // so track isn't reached from there. Lines are keyed by their place, so two lines of the same
  // product don't clash.
  return (
    <>
      <OrderDetailsCard
        orderNumber={`#${id}`}
        date={order.created_at}
        orderCount={details.length}
        totalOrderPrice={order.total}
        paymentMethoud={order.payment?.status}
        taxNumber={buildSettings.taxNumber}
        onPressBill={openBill}
      />
      {address && (
        <LocationCard
          noEdit
          noDelete
          address={addressText(address)}
          addressDetails={buildingText(address)}
        />
      )}
      <OrderStatusWithMap orderStatus={status} address={address} onPressOnMap={track} />
      <Text role="heading" style={styles.heading}>
        {strings('Products')}
      </Text>
      <View style={[whiteBox, styles.lines]}>
        {details.map((line, index) => (
          <OrderedLine key={index} line={line} />
        ))}
      </View>
      <PrimaryButton
        title={strings('reorder')}
        iconSvgName="Reload"
        loading={reordering}
        onPress={reorder}
      />
      <CustomButton opionalButton title={strings('Rate order')} onPress={() => rate(id)} />
      {storeQuestion}
    </>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 8, padding: 10 },
  heading: { fontFamily: myfonts.Medium, fontSize: 16, color: myColors.textDarkNew },
});
