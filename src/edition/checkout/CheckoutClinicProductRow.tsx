/*
 * Draws a box with a product's name and a check mark behind it. The name takes the free width,
 * which keeps the mark at the end of the row.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { marketBox } from '../../components/whiteBox';
import { textStyles } from '../../core/theme/textStyles';

/** A service that is booked. */
export const CheckoutClinicProductRow = ({ productName }: { productName?: string }) => (
  <View style={[marketBox, styles.row]}>
    <Text style={[textStyles.name, styles.name]}>{productName}</Text>
    <SVG source="ClinicCheckmark" />
  </View>
);

/**
 * The height is a minimum, so a name of several lines makes the row taller.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  name: { flex: 1 },
});
