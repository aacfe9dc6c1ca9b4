/*
 * Shows one delivery's current choice below a bar that opens the panel for changing it. The panel
 * and the summary receive the same delivery object, so the summary follows whatever choice its
 * owner passes down. Whether the panel is open is the only state held here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackIcon } from '../../components/buttons/BackIcon';
import { barStyles } from '../../components/choices/barStyles';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { ChosenDelivery } from './ChosenDelivery';
import { SelectDateTimeModal } from './SelectDateTimeModal';
import type { DeliveryChoiceProps } from './useDeliveries';

export interface ShipmentProps extends DeliveryChoiceProps {
  /** Tells it from others. */
  title?: string;
}

/** How and when the cart of one shop is delivered. */
export function Shipment({
  delivery,
  answer,
  title,
  modal: Modal = SelectDateTimeModal,
}: ShipmentProps & { /** What takes the choice. */ modal?: typeof SelectDateTimeModal }) {
  // The panel is mounted only while this is true, so its own state, such as whether its days are
  // unfolded, starts anew at each opening.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <View style={styles.shipment}>
      {title && (
        <Text role="heading" style={textStyles.title}>
          {title}
        </Text>
      )}
      <Touchable onPress={() => setIsOpen(true)} style={barStyles.bar}>
        <Text style={barStyles.title}>{strings('Select Date & Time')}</Text>
        <BackIcon />
      </Touchable>
      <ChosenDelivery chosen={delivery.chosen} />
      {isOpen && <Modal delivery={delivery} answer={answer} onClose={() => setIsOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({ shipment: { gap: 12 } });
