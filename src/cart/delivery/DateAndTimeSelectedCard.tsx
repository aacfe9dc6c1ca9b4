import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { timeText } from '../../core/localisation/slotText';
import { h, w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';

interface DateAndTimeSelectedCardProps {
  /** The shipping method. */
  title?: string;
  date?: string;
  time?: string;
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

  const texts = (
    <>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{date}</Text>
        <Text style={styles.text}>{timeText(time)}</Text>
      </View>
      {price !== undefined && <Text style={styles.text}>{priceText(price, '+')}</Text>}
    </>
  );
  if (!onPress) return <View style={[styles.card, style]}>{texts}</View>;
  return (
    <Touchable onPress={onPress} style={[styles.card, style]}>
      {texts}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: w(338),
    minHeight: h(83),
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: w(18),
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: myColors.primary,
    borderRadius: 10,
    backgroundColor: myColors.white,
  },
  texts: { flex: 1 },
  title: { ...textStyles.title, color: myColors.red },
  text: { ...textStyles.detail, color: myColors.primary },
});
