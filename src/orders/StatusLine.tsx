/*
 * Draws one row with a fixed title at its start and the icon and status at its end. The status
 * shows as it is handed in, without being translated here.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors, useMyColors } from '../core/theme/Theme';

/** The top of an order's card: how far the order is. */
export function StatusLine({ status }: { status?: string }) {
  const { textColorInWhiteBG: color } = useMyColors();
  return (
    <View style={styles.line}>
      <Text style={styles.title}>{strings('Order status')}</Text>
      <SVG source="Box" width={18} height={17} color={color} />
      <Text style={[styles.status, { color }]}>{status}</Text>
    </View>
  );
}

/**
 * The least height of the row, not a fixed one: a status that wraps makes it taller.
 */
export const STATUS_HEIGHT = 28;

/**
 * The title's automatic end margin takes the free width and so pushes icon and status to the far
 * end.
 */
const styles = StyleSheet.create({
  line: { minHeight: STATUS_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...textStyles.text, marginEnd: 'auto', color: myColors.textDark },
  status: { ...textStyles.text, flexShrink: 1 },
});
