/*
 * Fills the review page for an order of the market: for each cart its lines and then its delivery
 * time, and at the end the address. The carts come from the route's parameters by way of
 * useOwnCarts. Each edit link here goes back one screen.
 */
import { StyleSheet, View } from 'react-native';

import { ReviewPage } from '../../checkout/perCart/ReviewPage';
import { ScheduledDelivery } from '../../checkout/perCart/ScheduledDelivery';
import { SectionHeader } from '../../checkout/SectionHeader';
import { useOwnCarts } from '../../checkout/useOwnCarts';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { OrderedLine } from './OrderedLine';
import { OrderPlace } from './OrderPlace';

/** What is ordered in the market, where and when it comes, how it is paid, and the order itself. */
export function ReviewAndPayDarvo({
  navigation,
  route: { params },
}: ScreenProps<'ReviewAndPayDarvo'>) {
  useTitle(strings('Review and pay'));
  const carts = useOwnCarts(params.seletctedDepartmentcartItems);

  // One cart without checkout_directly is enough to offer a tip: of two carts with true and false,
  // the second decides. If all have it, or there are no carts, no tip is offered.
  return (
    <ReviewPage
      // A voucher needs no driver.
      hasTip={carts.some(({ checkout_directly }) => !checkout_directly)}
      carts={carts}
      department={params.department}
      notesTitle={strings('Have feedback?')}
      changeDelivery={navigation.goBack}
    >
      <SectionHeader title={strings('Request review')} />
      {carts.map(({ id, details }) => (
        <View key={id} style={styles.cart}>
          {details.map((line) => (
            <OrderedLine key={line.id} line={line} />
          ))}
          <ScheduledDelivery cartId={id} onEdite={navigation.goBack} />
        </View>
      ))}
      <OrderPlace onEdite={navigation.goBack} />
    </ReviewPage>
  );
}

/**
 * Keeps the lines of one cart and its delivery time together as a group.
 */
const styles = StyleSheet.create({ cart: { gap: 12 } });
