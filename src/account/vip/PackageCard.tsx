/*
 * Draws one package as a radio button with its name and price. It keeps no state: the parent says
 * whether it is selected and has to react to onPress, as PackageModal does.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';

interface PackageCardProps {
  packageName?: string;
  /**
   * Left out, it is written as a price of 0.
   */
  price?: number | string;
  selected?: boolean;
  /**
   * Without it the card is disabled and merely shows a package, as on SubscribePackage.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A membership on offer. */
export function PackageCard({
  packageName,
  price = 0,
  selected = false,
  onPress,
  style,
}: PackageCardProps) {
  const priceText = usePrice();
  // Name and price share this colour, and the selected style gives the border the same primary
  // one.
  const color = selected ? myColors.primary : myColors.black3;

  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.box, selected && styles.selected, style]}
    >
      <Text style={[styles.name, { color }]}>{packageName}</Text>
      <Text style={[styles.price, { color }]}>{priceText(price)}</Text>
    </Touchable>
  );
}

/**
 * The border is 1 wide in both states and selected changes just its colour, so nothing moves when
 * a card is chosen.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 80,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  selected: { borderColor: myColors.primary },
  name: { fontFamily: myfonts.Medium, fontSize: 14, textAlign: 'center' },
  price: { fontFamily: myfonts.SemiBold, fontSize: 14, textAlign: 'center' },
});
