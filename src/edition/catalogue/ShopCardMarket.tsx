/*
 * Dresses the shared ShopTile as a card of the market, with a round logo and the rating as its
 * tag, and the department, the area and the name as its lines. The caller's props go on to the
 * tile, except where this card sets its own.
 */
import { StyleSheet, View } from 'react-native';

import { ratingText } from '../../catalogue/ratingText';
import { ShopLine, ShopTile, type ShopCardProps } from '../../catalogue/ShopTile';
import { SVG } from '../../components/icons/SVG';
import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { myfonts } from '../../core/theme/myfonts';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { AreaPill } from './AreaPill';

/** A shop or clinic of the market, with the area in which the customer is served. */
export function ShopCardMarket({ style, ...card }: ShopCardProps) {
  const { name, image, cover_image, banner, department, rating } = card.shop;

  // The spread comes first, so the cover, the tag and the styles set here win over props of the
  // same name. An empty cover_image gives way to the banner as a missing one does. The caller's
  // style stands last and so wins over the colour of a chosen card.
  return (
    <ShopTile
      {...card}
      cover={cover_image || banner}
      tag={
        <>
          <Picture uri={image} contentFit="cover" style={styles.logo} />
          {!!rating && (
            <View style={styles.rating}>
              <Text allowFontScaling={false} style={styles.number}>
                {ratingText(rating)}
              </Text>
              <SVG source="ShopStar" />
            </View>
          )}
        </>
      }
      pictureStyle={styles.cover}
      style={[styles.card, card.choosen && styles.choosen, style]}
    >
      <View style={styles.lines}>
        <ShopLine text={department?.name} end={<AreaPill />} />
        <ShopLine isName text={name} />
      </View>
    </ShopTile>
  );
}

/**
 * The logo ends at 68 (8 + 60), and the rating reaches from 81 to 116, so they stay 13 apart and
 * within a height of 132. Whoever changes the height of the cover has to look at these numbers
 * too.
 */
const styles = StyleSheet.create({
  card: { padding: 0, borderRadius: 20, backgroundColor: '#E6E6E6' },
  choosen: { backgroundColor: darvoMyColors.specialProductColor },
  cover: { height: 132, borderRadius: 20 },
  lines: { paddingHorizontal: 12, paddingBottom: 8 },
  logo: {
    position: 'absolute',
    top: 8,
    start: 8,
    width: 60,
    height: 60,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 30,
    backgroundColor: '#FFFFFF',
  },
  rating: {
    position: 'absolute',
    top: 81,
    start: 0,
    minWidth: 68,
    height: 35,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderTopEndRadius: 20,
    borderBottomEndRadius: 20,
    backgroundColor: 'rgba(212, 46, 46, 0.8)',
  },
  number: { fontFamily: myfonts.SemiBold, fontSize: 18, color: '#FFFFFF' },
});
