/*
 * Shows one delivery point, always checked and without a press handler. The `!!` before the
 * emirate's name keeps an empty name from being rendered as bare text outside a `Text`, which
 * React Native rejects.
 */
import { StyleSheet, View } from 'react-native';

import { DeliveryPointCard } from '../cart/delivery/DeliveryPointCard';
import type { DeliveryPoint } from '../cart/records';
import { Text } from '../components/Text';
import { whiteBox } from '../components/whiteBox';
import { textStyles } from '../core/theme/textStyles';

/** The pick-up point to which an order goes. */
export const SelectedPickupPoint = ({ point }: { point: DeliveryPoint }) => (
  <View style={[whiteBox, styles.box]}>
    {!!point.emirate_id?.name && <Text style={textStyles.name}>{point.emirate_id.name}</Text>}
    <DeliveryPointCard {...point} row checked />
  </View>
);

const styles = StyleSheet.create({ box: { gap: 8, padding: 10 } });
