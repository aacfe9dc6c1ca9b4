/*
 * Draws the head of a shop's page: an arched cover with the logo, a discount and the rating laid
 * over it, and below it the department, the name and the area. All that is particular to the shop
 * comes from the one passed in. A press on the rating is handed to the caller, who decides where
 * it leads.
 */
import { StyleSheet, View } from 'react-native';

import { ratingText } from '../../catalogue/ratingText';
import type { ShopContents } from '../../catalogue/shopRequests';
import { SVG } from '../../components/icons/SVG';
import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { AreaPill } from './AreaPill';

interface ShopFrontProps {
  shop: ShopContents;
  onPressRating: () => void;
}

/** Who a shop of the market is, with the way to what customers say of it. */
export function ShopFront({ shop, onPressRating }: ShopFrontProps) {
  const { name, image, cover_image, department, badges } = shop;
  // Either a text or false. A missing rating and a rating of 0 both give false, so no number is
  // drawn, while the star stays and still leads to the reviews.
  const rating = !!shop.rating && ratingText(shop.rating);
  // Just the first badge counts, and its name is shown as a percentage: "15" becomes "15%" with
  // the word for discounts after it. An empty list gives undefined, and the discount is left out.
  const discount = badges[0]?.name;

  // What lies in the frame is placed absolutely, so the order here is the order from back to
  // front, and the cover has to come first. The rating has a label of its own because a number and
  // a star say little when read aloud.
  return (
    <View style={styles.front}>
      <View style={styles.frame}>
        <Picture uri={cover_image} contentFit="cover" style={StyleSheet.absoluteFill} />
        <Picture uri={image} contentFit="cover" style={styles.logo} />
        {!!discount && (
          <View style={styles.discount}>
            <Text style={styles.discountText}>{`${discount}% ${strings('Discounts')}`}</Text>
            <SVG source="Electic" />
          </View>
        )}
        <Touchable
          small
          label={joinParts(
            [strings('Reviews').trim(), rating && `${strings('Rating')} ${rating}`],
            ', ',
          )}
          onPress={onPressRating}
          style={styles.rating}
        >
          {rating && <Text style={styles.number}>{rating}</Text>}
          <SVG source="ShopStar" />
        </Touchable>
      </View>
      <View style={styles.row}>
        <View style={styles.names}>
          {!!department?.name && <Text style={textStyles.detail}>{department.name}</Text>}
          <Text role="heading" style={textStyles.heading}>
            {name}
          </Text>
        </View>
        <AreaPill />
      </View>
    </View>
  );
}

/**
 * The radius of both upper corners. Together they take 220 of the width, so a frame 358 wide keeps
 * a straight edge of 138 between the curves. The discount begins at half of it, 55 from the top.
 */
const ARCH = 110;

/**
 * The hidden overflow cuts the cover to the arch. It also rounds the outer lower corner of the
 * rating, which sets a radius just for its upper inner one.
 */
const styles = StyleSheet.create({
  front: { gap: 12, marginHorizontal: 16 },
  frame: {
    height: 200,
    borderTopStartRadius: ARCH,
    borderTopEndRadius: ARCH,
    borderBottomStartRadius: 20,
    borderBottomEndRadius: 20,
    overflow: 'hidden',
    backgroundColor: myColors.gray4,
  },
  logo: {
    position: 'absolute',
    bottom: 12,
    start: 12,
    width: 72,
    height: 72,
    borderWidth: 2,
    borderColor: myColors.white,
    borderRadius: 36,
    backgroundColor: myColors.white,
  },
  discount: {
    position: 'absolute',
    // Below the curve.
    top: ARCH / 2,
    end: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: darvoMyColors.lightBlack,
  },
  discountText: { ...textStyles.name, color: myColors.white },
  rating: {
    position: 'absolute',
    bottom: 0,
    end: 0,
    minWidth: 80,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderTopStartRadius: 20,
    backgroundColor: myColors.discountRed,
  },
  number: { fontFamily: myfonts.SemiBold, fontSize: 18, color: myColors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
});
