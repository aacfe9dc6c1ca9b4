import { StyleSheet, View } from 'react-native';

import { CardGrid } from '../../cart/delivery/CardGrid';
import { NoData } from '../../components/lists/NoData';
import { strings } from '../../core/localisation/Localization';
import { DeliveryDay } from './DeliveryDay';
import { DeliveryMethod } from './DeliveryMethod';
import { isSameDay } from './deliveryOffer';
import { DeliverySlots } from './DeliverySlots';
import type { DeliveryChoiceProps } from './useDeliveries';

/** How and when all carts are delivered at once. */
export function ShipmentsTogether({ delivery, answer }: DeliveryChoiceProps) {
  const { chosen, offer } = delivery;
  const { methods = [], days = [] } = offer ?? {};

  return (
    <View style={styles.rows}>
      <CardGrid label={strings('Select Delivery Method')}>
        {methods.map((method) => (
          <DeliveryMethod key={method.id} delivery={delivery} method={method} />
        ))}
      </CardGrid>
      {chosen.shippingMethod &&
        (days.length ? (
          <CardGrid label={strings('Available Dates')}>
            {days.map((day) => (
              <DeliveryDay key={day.day ?? day.id} delivery={delivery} day={day} />
            ))}
          </CardGrid>
        ) : (
          <NoData top />
        ))}
      {days.some((day) => isSameDay(day, chosen)) && (
        <DeliverySlots delivery={delivery} answer={answer} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 12 } });
