/*
 * Shows two centred lines in a strip, one for what is still to buy and one for what that earns,
 * with the value of each in blue. The texts arrive finished; nothing is calculated or formatted
 * here.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';

interface PointsProgressDarvoProps {
  /** What is still to buy, and for how much. */
  addProductsWithPrice: string;
  addPrice: string;
  /** What it earns. */
  getCouponText: string;
  gettenPoints: string;
}

/** How near a voucher is. */
export const PointsProgressDarvo = ({
  addProductsWithPrice,
  addPrice,
  getCouponText,
  gettenPoints,
}: PointsProgressDarvoProps) => (
  <View style={styles.strip}>
    <Line text={addProductsWithPrice} value={addPrice} />
    <Line text={getCouponText} value={gettenPoints} />
  </View>
);

/**
 * The value is nested in the text so that both wrap as one sentence, and the space between them is
 * part of the markup. It may be declared below its user because it is first read on rendering.
 */
const Line = ({ text, value }: { text: string; value: string }) => (
  <Text style={styles.line}>
    {text} <Text style={styles.value}>{value}</Text>
  </Text>
);

const styles = StyleSheet.create({
  strip: {
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: myColors.cardBorder,
    backgroundColor: myColors.white,
  },
  line: { ...textStyles.name, fontFamily: myfonts.Bold, textAlign: 'center' },
  value: { color: darvoMyColors.darvoBlueColor },
});
