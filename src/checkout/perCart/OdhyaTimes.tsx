/*
 * Lists the days on offer for one delivery and, below them, the slots of the chosen day. A tap on
 * a day changes the chosen delivery, which brings the slots in.
 */
import { StyleSheet, View } from 'react-native';

import { CardGrid } from '../../cart/delivery/CardGrid';
import { NoData } from '../../components/lists/NoData';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { DeliveryDay } from './DeliveryDay';
import { isSameDay } from './deliveryOffer';
import { DeliverySlots } from './DeliverySlots';
import type { ShipmentProps } from './Shipment';

/** The days of a delivery whose method is settled, and the times of the chosen one. */
export function OdhyaTimes({ delivery, answer, title }: ShipmentProps) {
  const { chosen, offer } = delivery;
  // No offer, or one without days, counts as an empty list, for which NoData is shown. The slots
  // wait until the chosen day is among the days, so one left from an earlier offer does not bring
  // them up.
  const { days = [] } = offer ?? {};
  return (
    <View style={styles.rows}>
      {title && (
        <Text role="heading" style={textStyles.title}>
          {title}
        </Text>
      )}
      {!days.length && <NoData top />}
      <CardGrid label={strings('Available Dates')}>
        {days.map((day) => (
          <DeliveryDay key={day.day ?? day.id} delivery={delivery} day={day} />
        ))}
      </CardGrid>
      {days.some((day) => isSameDay(day, chosen)) && (
        <DeliverySlots delivery={delivery} answer={answer} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 12 } });
