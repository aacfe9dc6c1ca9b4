/*
 * Shows the methods of the common offer as a grid of cards, and the days and times below it once a
 * method is chosen. Without an offer the grid is simply empty, and both parts work on the same
 * delivery object.
 */
import { StyleSheet, View } from 'react-native';

import { CardGrid } from '../../cart/delivery/CardGrid';
import { strings } from '../../core/localisation/Localization';
import { DeliveryMethod } from './DeliveryMethod';
import { OdhyaTimes } from './OdhyaTimes';
import type { DeliveryChoiceProps } from './useDeliveries';

/** How and when all carts are delivered at once. */
export const ShipmentsTogether = ({ delivery, answer }: DeliveryChoiceProps) => (
  <View style={styles.rows}>
    <CardGrid label={strings('Select Delivery Method')}>
      {(delivery.offer?.methods ?? []).map((method) => (
        <DeliveryMethod key={method.id} delivery={delivery} method={method} />
      ))}
    </CardGrid>
    {delivery.chosen.shippingMethod && <OdhyaTimes delivery={delivery} answer={answer} />}
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 12 } });
