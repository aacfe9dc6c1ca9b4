/*
 * Shows a shop's logo and name with a column of optional lines beside them. Hours and delivery
 * time appear in thirty-minute mode alone, while the rating line also appears elsewhere once the
 * shop has a rating. That line leads to the reviews, and the instalment badge opens a panel whose
 * open state it keeps itself.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { w } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { deliveryTime } from './deliveryTime';
import type { Shop } from './records';
import { ShopRating } from './ShopTile';
import { TamaraInfo } from './TamaraInfo';

interface ShopHeaderProps {
  shop: Shop;
  /** Tells when and how fast the shop delivers, too. */
  isThirtyMin: boolean;
}

/** Who the shop is, at the top of its page. */
export function ShopHeader({ shop, isThirtyMin }: ShopHeaderProps) {
  // The default covers a missing rating, so an unrated shop counts as 0: its rating line is hidden
  // in the usual mode but reads 0 in thirty-minute mode, where the reviews stay reachable.
  const { name, image, rating = 0, has_tamara } = shop;
  // Either finished text or false, so it can stand directly in a condition below without a stray 0
  // being rendered outside a Text.
  const time = deliveryTime(shop);
  const hours = joinParts([shop.open_time, shop.closed_time]);

  return (
    <View style={styles.row}>
      <Picture uri={image} contentFit="cover" style={styles.logo} />
      <View style={styles.texts}>
        <Text role="heading" style={textStyles.heading}>
          {name}
        </Text>
        {isThirtyMin && !!hours && (
          <Text style={textStyles.remark}>
            {strings('working_hours')}: {hours}
          </Text>
        )}
        {isThirtyMin && time && (
          <View style={styles.line}>
            <SVG source="Clock" />
            <Text style={textStyles.remark}>{time}</Text>
          </View>
        )}
        {(isThirtyMin || !!rating) && <RatingLine shop={shop} rating={rating} />}
        {has_tamara && <TamaraBadge />}
      </View>
    </View>
  );
}

/**
 * Hands the shop and the rating along with the id, because the reviews page draws its summary from
 * these params and would show 0 without the rating.
 */
function RatingLine({ shop, rating }: { shop: Shop; rating: number }) {
  const { navigate } = useNavigation();
  return (
    <View style={styles.line}>
      <ShopRating inWords rating={rating} />
      <Touchable small onPress={() => navigate('Rates', { shopId: shop.id, shop, rating })}>
        <Text style={styles.link}>{strings('Reviews').trim()}</Text>
      </Touchable>
    </View>
  );
}

/**
 * Holds the panel next to the badge, so the open state lasts only as long as the badge is mounted.
 * Both the tap and the panel's onClose go through this state.
 */
function TamaraBadge() {
  const [isOpen, setIsOpen] = useState(false);
  // The label is spelled out because part of the badge is a drawing, which has no text of its own
  // to read.
  return (
    <>
      <Touchable
        small
        label={`${strings('Shop With')} ${strings('TamaraInfoHeader')}`}
        onPress={() => setIsOpen(true)}
        style={styles.badge}
      >
        <Text style={textStyles.remark}>{strings('Shop With')}</Text>
        <SVG source="TamaraLabel" width={48} height={16} />
      </Touchable>
      <TamaraInfo isVisible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

/**
 * In texts, flex-start keeps the badge as wide as its content instead of stretching it across the
 * column, and flex: 1 gives the column the width that the logo leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  logo: { width: w(64), height: w(64), borderRadius: 8, backgroundColor: myColors.gray7 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  link: { ...textStyles.text, textDecorationLine: 'underline', color: myColors.primary },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 6,
    backgroundColor: myColors.white,
  },
});
