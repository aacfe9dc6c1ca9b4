/*
 * Draws two rows about an order's payment: whether it is paid, in green or red, and by which
 * means.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { marketBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';

/**
 * The two rows are independent: the means of payment is shown whether or not the order is paid.
 */
interface OrderPaymentDetailsCardDarvoProps {
  /** Whether the order is paid. */
  paymentStatus?: boolean;
  /**
   * Shown unchanged, so it must already be translated, unlike the paid state, which is translated
   * here.
   */
  paymentMethoud: string;
}

/** Whether and how an order of the market is paid. */
export const OrderPaymentDetailsCardDarvo = ({
  paymentStatus = false,
  paymentMethoud,
}: OrderPaymentDetailsCardDarvoProps) => (
  <View style={[marketBox, styles.card]}>
    <View style={styles.row}>
      <Text style={textStyles.name}>{strings('payment status')}</Text>
      <Text style={[textStyles.name, paymentStatus ? styles.paid : styles.unpaid]}>
        {strings(paymentStatus ? 'Paid' : 'Not Paid')}
      </Text>
    </View>
    <View style={styles.row}>
      <Text style={textStyles.remark}>{strings('payment type')}</Text>
      <Text style={textStyles.name}>{paymentMethoud}</Text>
    </View>
  </View>
);

/**
 * The paid and unpaid colours are chosen by the same flag as the wording, so a missing status,
 * which defaults to false, shows as "Not Paid" in the unpaid colour.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  paid: { color: '#32C736' },
  unpaid: { color: '#C52525' },
});
