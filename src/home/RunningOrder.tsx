/*
 * Shows a running order as a rounded tile with a clock, and opens the details of the order when
 * pressed. useClock supplies the current time and orderClock turns it into the text, so the tile
 * itself keeps no time.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { firstSeen } from '../core/firstSeen';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { useClock } from '../core/useClock';
import type { Order } from '../orders/records';
import { orderClock } from './orderClock';

/** A 30-minute order on its way. */
export function RunningOrder({ order }: { order: Order }) {
  const { navigate } = useNavigation();
  // The text is worked out from the order's creation time, what firstSeen gives for the order, and
  // the current time.
  const time = useClock((now) => orderClock(order.created_at, firstSeen(order), now));

  return (
    <Touchable
      onPress={() => navigate('MinutesOrderDetails', { orderId: order.id })}
      style={styles.tile}
    >
      <SVG source="ThirtyMinOrder" />
      <View style={styles.texts}>
        <Text role="timer" style={styles.time}>
          {time}
        </Text>
        <Text style={styles.text}>{strings('Your Order is Processing.')}</Text>
      </View>
    </Touchable>
  );
}

/**
 * The radius of 48 is just over half the minimum height of 95, which makes the ends fully round.
 * The texts may shrink, so that a long translation wraps instead of pushing the icon aside. The
 * time hides its overflow because iOS does not clip the background of a text to its rounded
 * corners otherwise.
 */
const styles = StyleSheet.create({
  tile: {
    minHeight: 95,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 8,
    marginHorizontal: 20,
    paddingHorizontal: 32,
    borderRadius: 48,
    backgroundColor: myColors.white,
  },
  texts: { flexShrink: 1, alignItems: 'center', gap: 6 },
  time: {
    paddingVertical: 2,
    paddingHorizontal: 14,
    borderRadius: 14,
    overflow: 'hidden',
    fontFamily: myfonts.SemiBold,
    fontSize: 18,
    color: myColors.white,
    backgroundColor: myColors.red,
  },
  text: {
    fontFamily: myfonts.Regular,
    fontSize: 12,
    textAlign: 'center',
    color: myColors.textDark,
  },
});
