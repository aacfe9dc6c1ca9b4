/*
 * Sums up a group of orders as one list entry: the current step of each order goes into one status
 * line, above the number and date of the group. A tap passes on the orders already at hand, so the
 * card itself requests nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '../components/Touchable';
import { useWhiteBox } from '../components/whiteBox';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import { myColors } from '../core/theme/Theme';
import { OrderBlock } from './OrderBlock';
import { currentStep } from './orderSteps';
import { placedText } from './placedText';
import type { OrderCollection } from './records';
import { StatusLine } from './StatusLine';

/** Orders that were placed together, in a list. */
export function CollectionCard({ id, created_at, orders }: OrderCollection) {
  const { navigate } = useNavigation();
  // They are often equally far.
  const steps = new Set(orders.map(({ status }) => currentStep(status)?.status));
  // The set drops repeats and keeps the order of first appearance: Delivered, On its way,
  // Delivered becomes "Delivered - On its way". The target comes from pages() at the tap, not
  // while drawing.
  return (
    <Touchable
      onPress={() => navigate(...pages().collection(orders))}
      style={[useWhiteBox(), styles.card]}
    >
      <View style={styles.heading}>
        <StatusLine status={joinParts([...steps])} />
      </View>
      <OrderBlock title={strings('order number')} lines={[`#${id}`]} />
      <OrderBlock title={strings('The date of application')} lines={[placedText(created_at)]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 10 },
  heading: {
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: myColors.cardBorder,
  },
});
