/*
 * Draws a product as an upright card: picture with its marks on top, texts and prices below, heart
 * and cart button over both. What the buttons do comes from `useProductCard`; the tile itself
 * keeps no state. A tap on the card opens the product, while the cart is reached through its own
 * button. `look` sets the width, the inset of the picture and the place of the heart, and the
 * remaining styles are common to both looks.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { disc } from '../components/buttons/disc';
import { HeartButton } from '../components/buttons/HeartButton';
import { cardActions, offeredByCard } from '../components/cardActions';
import { SVG } from '../components/icons/SVG';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { screenWidth } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { usePrice } from '../core/usePrice';
import { discountOf } from './discount';
import { OfferRibbon } from './OfferRibbon';
import { useProductCard, type ProductCardActions } from './useProductCard';

/**
 * The common contract of the cards: the grid fills it in, and rows and tiles extend it, which lets
 * one card stand in for another.
 */
export interface ProductCardProps extends ProductCardActions {
  /**
   * Comes last in the card's style array, so it overrides the card's own values, such as the
   * width.
   */
  style?: StyleProp<ViewStyle>;
}

interface ProductTileProps extends ProductCardProps {
  /**
   * `narrow` is 151 wide with the picture running to the card's edges; `half` takes half a screen
   * and insets the picture.
   */
  look: 'narrow' | 'half';
  /** Marks it as a best seller. */
  isTopSelling?: boolean;
  /** Shows until when the product's limited offer holds. */
  showsOffer?: boolean;
}

/** A product in a list, with its heart and its way into the cart. */
export function ProductTile({
  style,
  look,
  isTopSelling = false,
  showsOffer = false,
  ...card
}: ProductTileProps) {
  const { product } = card;
  const priceText = usePrice();
  // `loginPrompt` has to be rendered with the card, since the actions returned beside it may need
  // it.
  const { spoken, open, heart, addToCart, loginPrompt } = useProductCard(card);

  const { name, image, price, old_price, shop, department, category } = product;
  // Zero hides the badge and the old price together, and `old_price!` below counts on a discount
  // implying an old price.
  const discount = discountOf(product);
  // Without `showsOffer` the product's offer is ignored altogether, so neither the ribbon nor the
  // red border appears.
  const offer = showsOffer && product.limited_offer;
  const ribbon = offer && offer.has_limited_offer && <OfferRibbon offer={offer} />;
  // Has no fixed corner. It takes the top one when there is no ribbon; with a ribbon it moves to
  // the foot of the picture at the start side, where the discount at the end side leaves it room.
  const topSelling = isTopSelling && <Text style={styles.badge}>{strings('Top Selling')}</Text>;

  // The fallbacks differ: `||` replaces an empty shop name as well as a missing one, while `??`
  // moves on to the category only if the department or its name is missing. The heart and the cart
  // button come after the large touchable, so they lie above it and take their own taps. Both are
  // positioned absolutely and add nothing to the card's height.
  return (
    <View style={[styles.card, looks[look].card, !!offer && styles.offer, style]}>
      <Touchable
        label={spoken}
        onPress={open}
        {...cardActions(heart, addToCart)}
        style={styles.content}
      >
        <View style={looks[look].box}>
          <Picture uri={image} contentFit="cover" style={styles.picture} />
          {(ribbon || topSelling) && <View style={styles.top}>{ribbon || topSelling}</View>}
          {ribbon && topSelling && <View style={styles.foot}>{topSelling}</View>}
          {!!discount && <Text style={[styles.badge, styles.discount]}>{` -${discount}%`}</Text>}
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={textStyles.smallDetail}>
            {shop?.name || strings('from kalvora')}
          </Text>
          <Text numberOfLines={2} style={textStyles.name}>
            {name}
          </Text>
          <Text numberOfLines={1} style={textStyles.smallDetail}>
            {department?.name ?? category?.name}
          </Text>
          {!!price && (
            <Text allowFontScaling={false} style={[textStyles.price, styles.price]}>
              {priceText(price)}
            </Text>
          )}
          {!!discount && (
            <Text allowFontScaling={false} style={textStyles.oldPrice}>
              {priceText(old_price!)}
            </Text>
          )}
        </View>
      </Touchable>
      <HeartButton
        {...offeredByCard}
        name={name}
        liked={heart.liked}
        onPress={heart.onPress}
        style={[styles.button, looks[look].heart]}
      />
      <Touchable {...offeredByCard} {...addToCart} small style={[disc, styles.button, styles.cart]}>
        <SVG source="Cart" width={16} height={16} color={myColors.white} />
      </Touchable>
      {loginPrompt}
    </View>
  );
}

/** Of every card: room is kept for the lines that a product lacks. */
export const CARD_HEIGHT = 303;

/**
 * The 48 stands for two side margins and a gap of 16, as in the grid: a screen of 360 gives cards
 * of 156. The heart sits 8 inside the picture in both looks. `narrow` has no inset, so 8 is
 * enough; `half` insets the picture by 8, so it needs 16. Change the margin and the heart's
 * offsets together.
 */
const looks = {
  narrow: StyleSheet.create({
    card: { width: 151 },
    box: {},
    heart: { top: 8, end: 8 },
  }),
  half: StyleSheet.create({
    card: { width: (screenWidth - 48) / 2 },
    box: { marginTop: 8, marginHorizontal: 8 },
    heart: { top: 16, end: 16 },
  }),
};

/**
 * `CARD_HEIGHT` is read while the module loads, so it must be declared above this. It is a
 * minimum, so longer content can still make the card grow past the height that the grid gives to
 * its list. `discount` follows `badge` in the style array to turn its red into green.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: CARD_HEIGHT,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  offer: { borderColor: myColors.red },
  content: { flex: 1, paddingBottom: 10 },
  picture: { height: 168, borderRadius: 6, backgroundColor: myColors.gray7 },
  top: { position: 'absolute', top: 8, start: 0 },
  foot: { position: 'absolute', bottom: 8, start: 0 },
  badge: {
    marginStart: 8,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontFamily: myfonts.Regular,
    fontSize: 8,
    lineHeight: 16,
    color: myColors.white,
    backgroundColor: myColors.red,
  },
  discount: { position: 'absolute', bottom: 8, end: 8, backgroundColor: myColors.green },
  texts: { paddingTop: 8, paddingHorizontal: 8 },
  price: { marginTop: 4 },
  button: { position: 'absolute' },
  cart: {
    bottom: 8,
    end: 8,
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: myColors.primary,
  },
});
