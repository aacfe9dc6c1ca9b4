/*
 * Draws one row that sums up a delivery: title, date and time stacked on the left, the price at
 * the far end. Everything comes in through props and nothing is stored here. The app type picks
 * one of two style sets that share the same keys, so the markup is the same for both.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { marketBox, whiteBox } from '../../components/whiteBox';
import { useIsMarket } from '../../core/AppType';
import { timeText } from '../../core/localisation/slotText';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';

interface DateAndTimeSelectedCardProps {
  /** The shipping method. */
  title?: string;
  date?: string;
  /**
   * An empty time, which is also the default, leaves its line out, so timeText is only called with
   * something to format.
   */
  time?: string;
  /**
   * Tested against undefined rather than for truth, so a price of 0 still shows.
   */
  price?: number | string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What is chosen of the delivery of a cart. */
export function DateAndTimeSelectedCard({
  title,
  date,
  time = '',
  price,
  onPress,
  style,
}: DateAndTimeSelectedCardProps) {
  const priceText = usePrice();
  const styles = looks[useIsMarket() ? 'market' : 'meat'];

  // Without onPress the row is plain text: disabled and with no button role. The caller's style
  // comes last and wins over both the look and the row.
  return (
    <Touchable
      disabled={!onPress}
      role={onPress ? 'button' : undefined}
      onPress={onPress}
      style={[styles.card, row, style]}
    >
      <View style={{ flex: 1, gap: 2 }}>
        {!!title && <Text style={styles.title}>{title}</Text>}
        <Text style={styles.text}>{date}</Text>
        {!!time && <Text style={styles.text}>{timeText(time)}</Text>}
      </View>
      {price !== undefined && <Text style={styles.price}>{priceText(price, '+')}</Text>}
    </Touchable>
  );
}

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  paddingHorizontal: 16,
  paddingVertical: 12,
} as const;

const inPrimary = { ...textStyles.detail, color: myColors.primary };

const looks = {
  meat: StyleSheet.create({
    card: { ...whiteBox, borderColor: myColors.primary },
    title: { ...textStyles.title, color: myColors.red },
    text: inPrimary,
    price: inPrimary,
  }),
  market: StyleSheet.create({
    card: marketBox,
    title: textStyles.name,
    text: textStyles.remark,
    price: { ...textStyles.price, color: darvoMyColors.textColorInWhiteBG },
  }),
};
