/*
 * Draws a centred card with the round picture of a shop, its name and, if a total is given, a row
 * with the price. The picture overlaps the upper edge of the card, which the styles at the end
 * work out from a single size.
 */
import { StyleSheet, View } from 'react-native';

import type { Shop } from '../../catalogue/records';
import { SVG } from '../../components/icons/SVG';
import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { marketBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';

interface CheckoutShopDetailsProps {
  shopData: Shop;
  /**
   * Left out, it drops the price row; a total of 0 still shows as a price.
   */
  total?: number;
}

/** The clinic of a booking, and what it asks for it. */
export function CheckoutShopDetails({ shopData, total }: CheckoutShopDetailsProps) {
  const price = usePrice();
  return (
    <View style={[marketBox, styles.card]}>
      <Picture uri={shopData.image} contentFit="cover" style={styles.picture} />
      <Text role="heading" style={[textStyles.heading, styles.name]}>
        {shopData.name}
      </Text>
      {total !== undefined && (
        <View style={styles.price}>
          <SVG source="ClinicMoney" />
          <Text style={textStyles.smallRemark}>{strings('price')}</Text>
          <Text style={styles.total}>{price(total)}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The styles depend on each other through this size. At 88, the picture moves up by 44, the card
 * keeps 44 free above itself for that half, and a radius of 44 makes the picture a circle. The
 * card's top padding has to be 0, or less than half would stand out.
 */
const SIZE = 88;
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, marginTop: SIZE / 2, padding: 16, paddingTop: 0 },
  // Half of it stands above the card.
  picture: {
    width: SIZE,
    height: SIZE,
    marginTop: -SIZE / 2,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: SIZE / 2,
    backgroundColor: myColors.white,
  },
  name: { textAlign: 'center' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  total: { ...textStyles.title, color: darvoMyColors.darvoBlueColor },
});
