/*
 * Draws one operation as a row: icon, description and phone number on one side, amount and date on
 * the other. The type alone decides the icon, the colour and the sign, so the three cannot
 * contradict each other. The description is shown as it comes; translating it is up to the caller.
 */
import dayjs from 'dayjs';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';

interface WalletCardProps {
  /** "charge" is money that comes in, everything else money that goes out. */
  type?: string;
  typeDescribtion?: string;
  /** The phone number of the other one. */
  number?: string;
  /**
   * Missing and null both count as 0. The sign is taken from the type, not from this value.
   */
  money?: number | string | null;
  /**
   * Without it the row has no date line, as in WalletHistory.
   */
  date?: Date | string;
  style?: StyleProp<ViewStyle>;
}

/** One operation of the wallet. */
export function WalletCard({ type, typeDescribtion, number, money, date, style }: WalletCardProps) {
  const price = usePrice();
  // Has to be exactly "charge". For 25 of that type price gets 25 and "+"; for 25 of any other
  // type, or of none, it gets 25 and "-".
  const isIncome = type === 'charge';
  const color = isIncome ? myColors.chargeColor : myColors.red;

  // The double negation on the number matters: an empty string would otherwise land in the View as
  // bare text, which React Native does not allow. The caller's style comes last and so can
  // override the row.
  return (
    <View style={[styles.row, style]}>
      <SVG source={isIncome ? 'Charge' : 'Transtion'} />
      <View style={styles.texts}>
        <Text style={styles.title}>{typeDescribtion}</Text>
        {!!number && <Text style={styles.small}>{number}</Text>}
      </View>
      <View style={styles.end}>
        <Text style={[styles.money, { color }]}>{price(money ?? 0, isIncome ? '+' : '-')}</Text>
        {date && <Text style={styles.small}>{dayjs(date).format('YYYY-MM-DD')}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: myColors.cardBorder,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  end: { alignItems: 'flex-end', gap: 4 },
  title: { fontFamily: myfonts.Medium, fontSize: 14, color: myColors.textDarkNew },
  money: { fontFamily: myfonts.SemiBold, fontSize: 14 },
  small: { fontFamily: myfonts.Regular, fontSize: 12, color: myColors.textPrimary },
});
