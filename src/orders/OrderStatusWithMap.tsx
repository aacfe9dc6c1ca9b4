/*
 * Shows the progress of an order and, if it goes to an address, a small map with a row that
 * invites to track it. The current step is worked out from the order's list and mapped to a
 * position for StepIndicatorCard. The card is a single button, so a press on the map or the row
 * ends in the same handler.
 */
import { StyleSheet, View } from 'react-native';

import { BackIcon } from '../components/buttons/BackIcon';
import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { useLastKnown } from '../core/requests/useLastKnown';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { PinnedMap } from '../location/PinnedMap';
import { pointOf } from '../location/pointOnMap';
import { currentStep, shownSteps } from './orderSteps';
import type { OrderAddress, OrderStatus } from './records';
import { StepIndicatorCard } from './StepIndicatorCard';

interface OrderStatusWithMapProps {
  orderStatus: OrderStatus[];
  address?: OrderAddress;
  /**
   * Not called for an order without an address, since the card is then disabled.
   */
  onPressOnMap: () => void;
}

/** How far the server's steps have brought an order. Others leave it where it was. */
const positions: Record<number, number | undefined> = { 1: 0, 2: 2, 3: 3 };

/** Where an order stands, and where it goes. */
export function OrderStatusWithMap({
  orderStatus,
  address,
  onPressOnMap,
}: OrderStatusWithMapProps) {
  const step = currentStep(orderStatus);
  // Step 2 gives position 2. If the step then becomes one that the table lacks, the lookup is
  // undefined and the last position stays. No step at all is looked up as 0, which the table lacks
  // too. Until a position has been known, the indicator gets -1.
  const position = useLastKnown(positions[step?.id ?? 0]);
  // An address may have no point. The map is left out then, but the row for tracking stays and the
  // card can still be pressed, as both depend on the address.
  const point = pointOf(address);

  return (
    <Touchable
      label={joinParts(
        [strings('Order status'), step?.status, !!address && strings('Track Order')],
        ', ',
      )}
      // Nobody drives an order that is picked up or donated.
      disabled={!address}
      role={address ? 'button' : 'group'}
      onPress={onPressOnMap}
      style={styles.card}
    >
      <View style={styles.row}>
        <Text style={styles.title}>{strings('Order status')}</Text>
        <SVG source="Delivery" width={22} height={18} />
        <Text style={styles.status}>{step?.status}</Text>
      </View>
      <StepIndicatorCard steps={shownSteps(orderStatus)} currentPostion={position ?? -1} />
      {point && (
        <View style={styles.map}>
          <PinnedMap still region={{ ...point, latitudeDelta: 0.115, longitudeDelta: 0.25 }} />
        </View>
      )}
      {address && (
        <View style={styles.row}>
          <Text style={[styles.title, styles.track]}>{strings('Track Order')}</Text>
          <BackIcon />
        </View>
      )}
    </Touchable>
  );
}

/**
 * The automatic margin of title pushes whatever follows it to the end of the row. track comes
 * after title in its array to replace the colour, and the map needs its hidden overflow for the
 * rounded corners to show.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: myColors.white,
    boxShadow: '0 2px 4px rgba(182, 182, 182, 0.15)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: {
    marginEnd: 'auto',
    fontFamily: myfonts.Medium,
    fontSize: 14,
    color: myColors.textDarkNew,
  },
  status: {
    flexShrink: 1,
    fontFamily: myfonts.Medium,
    fontSize: 14,
    color: myColors.primary,
  },
  map: { height: 140, borderRadius: 8, overflow: 'hidden' },
  track: { color: myColors.primary },
});
