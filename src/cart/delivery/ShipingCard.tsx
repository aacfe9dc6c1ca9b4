/*
 * Draws one choice of a group as a pill with an optional icon, a text and an optional surcharge.
 * The card doesn't remember whether it is chosen: the caller passes `checked` and has to clear it
 * on the other cards when `onPress` reports a new choice.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { KalvoraSVG } from '../../components/icons/KalvoraSVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { marketBox } from '../../components/whiteBox';
import { useIsMarket } from '../../core/AppType';
import { w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors, useMyColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';

interface ShipingCardProps {
  title?: string;
  /**
   * Without a price, or with the number 0, no surcharge is drawn. A text such as "15" becomes the
   * number 15 before it is formatted.
   */
  price?: number | string;
  iconSvgName?: string;
  /**
   * Stays the same when the card is checked, so the caller has to pass one that shows on both
   * backgrounds.
   */
  iconColor?: string;
  checked?: boolean;
  size?: 'small';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A shipping method among others, as a pill. */
export function ShipingCard({
  title,
  price,
  iconSvgName,
  iconColor,
  checked = false,
  size,
  onPress,
  style,
}: ShipingCardProps) {
  const priceText = usePrice();
  const { textColorInWhiteBG: color } = useMyColors();
  const isMarket = useIsMarket();
  // Later styles win, so the white of a checked card has to come last.
  const text = [
    isMarket ? textStyles.name : textStyles.detail,
    styles.text,
    checked && styles.checkedText,
  ];

  // The order matters here too: the market's radius replaces the 50 of the pill, the checked
  // colours replace the white, and the caller's `style` can override them all.
  return (
    <Touchable
      role="radio"
      aria-checked={checked}
      onPress={onPress}
      style={[
        styles.pill,
        isMarket && { borderRadius: marketBox.borderRadius },
        checked && { borderColor: color, backgroundColor: color },
        size === 'small' && styles.small,
        style,
      ]}
    >
      {!!iconSvgName && <KalvoraSVG source={iconSvgName} color={iconColor} />}
      <Text style={text}>{title}</Text>
      {!!price && <Text style={text}>{`+ ${priceText(Number(price))}`}</Text>}
    </Touchable>
  );
}

/**
 * The border is there in both states and only changes its colour, so that checking a card doesn't
 * shift its neighbours.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderColor: myColors.cardBorder,
    borderRadius: 50,
    backgroundColor: myColors.white,
  },
  small: { width: w(92), paddingHorizontal: 8 },
  text: { flexShrink: 1 },
  checkedText: { color: myColors.white },
});
