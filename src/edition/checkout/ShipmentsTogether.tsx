/*
 * Shows the delivery choices for all carts as separate rows, one below the other: methods, then
 * days, then time slots. Each later row depends on the chosen values of the shared delivery, so
 * this component has no state.
 */
import { StyleSheet, View } from 'react-native';

import { CardGrid } from '../../cart/delivery/CardGrid';
import { isSameDay } from '../../checkout/perCart/deliveryOffer';
import { strings } from '../../core/localisation/Localization';
import { DeliveryDay } from './DeliveryDay';
import { DeliveryMethod } from './DeliveryMethod';
import { DeliverySlots, type DeliveryChoiceProps } from './DeliverySlots';

/** How and when all carts are delivered at once. */
export function ShipmentsTogether({ delivery, answer }: DeliveryChoiceProps) {
  const { chosen, offer } = delivery;
  // Both lists are empty while there is no offer, which leaves just the first row, without cards.
  const { methods = [], days = [] } = offer ?? {};

  // The slots need the chosen day to be among those offered now; if the offer changes and lacks
  // that day, they disappear.
  return (
    <View style={styles.rows}>
      <CardGrid label={strings('Select Delivery Method')}>
        {methods.map((method) => (
          <DeliveryMethod key={method.id} delivery={delivery} method={method} />
        ))}
      </CardGrid>
      {chosen.shippingMethod && (
        <CardGrid label={strings('Available Dates')}>
          {days.map((day) => (
            <DeliveryDay key={day.day ?? day.id} delivery={delivery} day={day} />
          ))}
        </CardGrid>
      )}
      {days.some((day) => isSameDay(day, chosen)) && (
        <DeliverySlots delivery={delivery} answer={answer} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 12 } });
