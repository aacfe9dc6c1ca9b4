/*
 * Lays out a label and a price on one line, the label taking the space that is left. The price
 * text, its sign included, comes from the formatter of `useTotalPrice`, and the colours depend on
 * the type of app.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { useIsMarket } from '../core/AppType';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { useTotalPrice } from '../core/usePrice';

interface SumRowProps {
  label: string;
  /** What is taken off is red. */
  sign?: '+' | '-';
  /**
   * Left out, it is shown as zero.
   */
  amount?: number;
  isTotal?: boolean;
}

/** One of the amounts of which an order is made up, or what they come to. */
export function SumRow({ label, sign, amount = 0, isTotal = false }: SumRowProps) {
  const totalPrice = useTotalPrice();
  // Later styles in the arrays below win, so a total's look overrides both the base text and the
  // red of an amount taken off.
  const { takenOff, totalLabel, total } = looks[useIsMarket() ? 'market' : 'meat'];
  return (
    <View style={styles.row}>
      <Text style={[styles.text, styles.label, isTotal && totalLabel]}>{label}</Text>
      <Text style={[styles.text, sign === '-' && takenOff, isTotal && total]}>
        {totalPrice(amount, sign)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text: { ...textStyles.row, lineHeight: 24, color: '#404040' },
  label: { flex: 1 },
});

const greenTotal = { fontFamily: myfonts.SemiBold, color: '#0A4C26' };

/**
 * Both looks need the same three keys, since the row reads them without knowing which app it is
 * in.
 */
const looks = {
  meat: StyleSheet.create({
    takenOff: { color: '#FF4B4B' },
    totalLabel: greenTotal,
    total: greenTotal,
  }),
  market: StyleSheet.create({
    takenOff: { color: myColors.discountRed },
    totalLabel: { fontFamily: myfonts.SemiBold },
    total: textStyles.subjectPrice,
  }),
};
