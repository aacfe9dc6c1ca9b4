/*
 * Lists the carts named in the route's params, each with its seller, its lines and its scheduled
 * delivery, and below them the place they go to. All of this is handed as children to ReviewPage,
 * which adds notes, codes, payment, prices and the button that places the order. The choices
 * themselves come from hooks, so this component keeps no state of its own. Its edit links lead
 * back to earlier screens instead of changing anything here.
 */
import { StyleSheet, View } from 'react-native';

import { sellerOf } from '../../cart/cartRules';
import { useOrderPlace } from '../../cart/orderPlace';
import { Text } from '../../components/Text';
import { whiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { textStyles } from '../../core/theme/textStyles';
import { OrderedLine } from '../../orders/OrderedLine';
import { SectionHeader } from '../SectionHeader';
import { SelectedAddress } from '../SelectedAddress';
import { SelectedGiftAddress } from '../SelectedGiftAddress';
import { SelectedPickupPoint } from '../SelectedPickupPoint';
import { useOwnCarts } from '../useOwnCarts';
import { ReviewPage } from './ReviewPage';
import { ScheduledDelivery } from './ScheduledDelivery';

/** What is ordered, where and when it comes, how it is paid, and the order itself. */
export function ReviewAndPay({ navigation, route: { params } }: ScreenProps<'ReviewAndPay'>) {
  useTitle(strings('Review and pay'));
  // The same array feeds the list below and ReviewPage, so what is shown is also what is reviewed.
  // One cart leaves hasCodeForEach false; two carts make it true.
  const carts = useOwnCarts(params.seletctedDepartmentcartItems);

  return (
    <ReviewPage
      hasTip
      hasInstalments
      hasCodeForEach={carts.length > 1}
      carts={carts}
      department={params.department}
      notesTitle={strings('Have feedback?')}
      changeDelivery={navigation.goBack}
    >
      <SectionHeader title={strings('Request review')} onEdite={() => navigation.pop(2)} />
      {carts.map((cart) => (
        <View key={cart.id} style={styles.cart}>
          <View style={[whiteBox, styles.lines]}>
            <Text role="heading" style={textStyles.title}>
              {sellerOf(cart)}
            </Text>
            {cart.details.map((line) => (
              <OrderedLine key={line.id} line={line} />
            ))}
          </View>
          <ScheduledDelivery cartId={cart.id} onEdite={navigation.goBack} />
        </View>
      ))}
      <Place onEdite={navigation.goBack} />
    </ReviewPage>
  );
}

/** Where it goes, unless it is a donation. */
function Place({ onEdite }: { onEdite: () => void }) {
  // An address and a pickup point can both be present, and then both rows stand under one header.
  // With neither, the header goes too.
  const { address, point } = useOrderPlace();
  if (!address && !point) return null;
  // A receiver's name is what marks an address as a gift; a missing or empty name gives the plain
  // row.
  const Row = address?.receiver_name ? SelectedGiftAddress : SelectedAddress;
  return (
    <>
      <SectionHeader title={strings('Delivery')} onEdite={onEdite} />
      {point && <SelectedPickupPoint point={point} />}
      {address && <Row address={address} />}
    </>
  );
}

const styles = StyleSheet.create({ cart: { gap: 12 }, lines: { gap: 8, padding: 10 } });
