/*
 * Draws a row with a title, the nearest delivery time and a switch. It keeps no state: `on` comes
 * from the caller, and a press on the switch only reports back through `onChange`, so the row
 * changes once the caller passes a new `on`.
 */
import { StyleSheet, View } from 'react-native';

import { Switch } from '../../components/choices/Switch';
import { Text } from '../../components/Text';
import { useWhiteBox } from '../../components/whiteBox';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { slotText } from '../../core/localisation/slotText';
import { textStyles } from '../../core/theme/textStyles';
import { useMyColors } from '../../core/theme/Theme';
import type { DeliverySlot } from '../records';

interface OneDayShipmentProps {
  /** When they can come at the earliest. */
  nearest?: { day?: string; slot?: DeliverySlot };
  on: boolean;
  /**
   * Carries no new value, so the caller has to derive it from its own state.
   */
  onChange: () => void;
}

/** Offers to have all carts delivered on one day. */
export function OneDayShipment({ nearest, on, onChange }: OneDayShipmentProps) {
  const { textColorInWhiteBG: color } = useMyColors();
  // Shown as the heading and given to the switch as its label, so that both say the same.
  const title = strings('Receive shipments in one day');

  return (
    <View style={[useWhiteBox(), styles.row]}>
      <View style={styles.texts}>
        <Text style={textStyles.name}>{title}</Text>
        <Text style={textStyles.remark}>
          {strings('Nearest time')} <Text style={{ color }}>{joinParts([nearest?.day])}</Text>
        </Text>
        <Text style={[textStyles.remark, { color }]}>{slotText(nearest?.slot)}</Text>
      </View>
      <Switch on={on} onChange={onChange} label={title} />
    </View>
  );
}

/**
 * `flex: 1` leaves the texts the width beside the switch, so long ones wrap there.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  texts: { flex: 1, gap: 4 },
});
