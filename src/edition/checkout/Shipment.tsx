/*
 * Shows one shipment with its number and seller, a bar that opens the choice of day and time, and
 * what has been chosen so far. The delivery and its answer pass through to the panel unchanged;
 * the only state here is whether that panel is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { sellerOf } from '../../cart/cartRules';
import { BackIcon } from '../../components/buttons/BackIcon';
import { barStyles } from '../../components/choices/barStyles';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { ChosenDelivery } from './ChosenDelivery';
import type { DeliveryChoiceProps } from './DeliverySlots';
import { SelectDateTimeModalDarvo } from './SelectDateTimeModalDarvo';

interface ShipmentProps extends DeliveryChoiceProps {
  /** Counted from 1. */
  number: number;
}

/** How and when the cart of one shop is delivered. */
export function Shipment({ delivery, answer, number }: ShipmentProps) {
  const [isOpen, setIsOpen] = useState(false);
  // A delivery must hold at least one cart, as the heading takes the seller from the first.
  // Shipment 2 is headed by its label, then (2): and the seller.
  const { carts, chosen } = delivery;

  // The panel is mounted only while it is open, so any state of its own starts afresh each time.
  // Closing it leaves the chosen delivery on display below the bar.
  return (
    <View style={styles.shipment}>
      <Text role="heading" style={textStyles.title}>
        {joinParts([`${strings('Shipment No')} (${number}):`, sellerOf(carts[0]!)], ' ')}
      </Text>
      <Touchable onPress={() => setIsOpen(true)} style={barStyles.bar}>
        <Text style={barStyles.title}>{strings('Select Date & Time')}</Text>
        <BackIcon />
      </Touchable>
      <ChosenDelivery chosen={chosen} />
      {isOpen && (
        <SelectDateTimeModalDarvo
          delivery={delivery}
          answer={answer}
          onClose={() => setIsOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ shipment: { gap: 12 } });
