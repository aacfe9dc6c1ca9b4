/*
 * Lists the number, product count, total and tax number of an order on a card. The card decides
 * which lines appear and formats the total through the price hook; Line translates the label and
 * lays out each pair. The dividers belong to the lines above them and disappear with them.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { strings, type TextKey } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { h, w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { defultStyles, myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import { Text } from '../Text';

/**
 * The number 0, an empty string and undefined leave a line out, but the string "0" counts as a
 * value and is shown.
 */
interface ScuccessfulOrderCardProps {
  orderNumber?: number | string;
  numberOFProducts?: number | string;
  total?: number | string;
  taxNumber?: number | string;
  style?: StyleProp<ViewStyle>;
}

/** The summary of an order that was placed. A line without a value is left out. */
export function ScuccessfulOrderCard({
  orderNumber,
  numberOFProducts,
  total,
  taxNumber,
  style,
}: ScuccessfulOrderCardProps) {
  // A hook, so it is called on each render, whether or not there is a total to format.
  const price = usePrice();

  // The double negation matters for numbers: a bare 0 before && would itself be rendered, and
  // React Native does not accept text directly inside a View.
  return (
    <View style={[styles.card, style]}>
      {!!orderNumber && <Line label="Order Number" value={orderNumber} />}
      {!!numberOFProducts && (
        <>
          <Line label="Number Of Products" value={numberOFProducts} />
          <View style={defultStyles.line} />
        </>
      )}
      {!!total && (
        <>
          <Line label="Total" value={price(total)} isTotal />
          <View style={defultStyles.line} />
        </>
      )}
      {!!taxNumber && <Line label="Tax Number" value={taxNumber} />}
    </View>
  );
}

/**
 * The label is a translation key, not finished text.
 */
interface LineProps {
  label: TextKey;
  value: number | string;
  isTotal?: boolean;
}

const Line = ({ label, value, isTotal = false }: LineProps) => (
  <View style={styles.line}>
    <Text style={styles.label}>{strings(label)}</Text>
    <Text style={[styles.label, isTotal && styles.total]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: w(334),
    minHeight: h(216),
    alignSelf: 'center',
    justifyContent: 'space-around',
    padding: 16,
    borderRadius: 10,
    backgroundColor: '#FFFFFF',
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { ...textStyles.row, flexShrink: 1 },
  total: { fontFamily: myfonts.SemiBold, color: myColors.primary },
});
