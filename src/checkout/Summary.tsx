import { StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { whiteBox } from '../components/whiteBox';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';
import { useTotalPrice } from '../core/usePrice';
import { dueOf, type CheckoutSummary } from './records';

/** What an order comes to, and how. */
export function Summary({ prices }: { prices: CheckoutSummary }) {
  const { subtotal, delivery, tax, driver_tips, points, used_balance, discount_total } = prices;

  return (
    <View style={[whiteBox, styles.box]}>
      <Row label={strings('order cost')} amount={subtotal} />
      <Row label={strings('Delivery')} sign="+" amount={delivery} />
      <Row label={strings('added tax')} sign="+" amount={tax} />
      {!!driver_tips && <Row label={strings('Driver Tip')} sign="+" amount={driver_tips} />}
      {points && (
        <Row
          label={`${strings('My Points')} (${points.used ?? 0})`}
          sign="-"
          amount={points.discount}
        />
      )}
      {!!used_balance && <Row label={strings('my wallet')} sign="-" amount={used_balance} />}
      <Row label={strings('Total Discounts')} sign="-" amount={discount_total} />
      <Row label={strings('Total')} amount={dueOf(prices)} isTotal />
    </View>
  );
}

interface RowProps {
  label: string;
  /** What is taken off is red. */
  sign?: '+' | '-';
  amount?: number;
  isTotal?: boolean;
}

function Row({ label, sign, amount = 0, isTotal = false }: RowProps) {
  const totalPrice = useTotalPrice();
  return (
    <View style={styles.row}>
      <Text style={[styles.text, styles.label, isTotal && styles.total]}>{label}</Text>
      <Text style={[styles.text, sign === '-' && styles.takenOff, isTotal && styles.total]}>
        {totalPrice(amount, sign)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', gap: 16 },
  text: { ...textStyles.row, lineHeight: 24, color: '#404040' },
  label: { flex: 1 },
  takenOff: { color: '#FF4B4B' },
  total: { fontFamily: myfonts.SemiBold, color: '#0A4C26' },
});
