/*
 * Draws a product as a tile whose face opens it, with buttons laid over it for the bookmark and
 * the cart. useProductCard supplies the actions, and useCartLine tells how much is in the cart and
 * how to change it. That quantity decides the controls: at zero the round button runs addToCart,
 * above zero it shows the count and runs more, and a button for less appears in the opposite
 * corner.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { disc } from '../../components/buttons/disc';
import { HeartButton } from '../../components/buttons/HeartButton';
import { cardActions, offeredByCard } from '../../components/cardActions';
import { SVG } from '../../components/icons/SVG';
import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { screenWidth } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import { badgeOf, discountOf } from '../../product/discount';
import type { ProductCardProps } from '../../product/ProductTile';
import { useCartLine } from '../../product/useCartLine';
import { useProductCard } from '../../product/useProductCard';

/** A product of the market as a tile, with its seller and how much of it is in the cart. */
export function ListingProductCard({ style, ...card }: ProductCardProps) {
  // Only style is taken out, for the outer view. The other props go to useProductCard whole, so an
  // onPress from the caller reaches it there.
  const { product } = card;
  const priceText = usePrice();
  const { spoken, open, heart, addToCart, whenSignedIn, loginPrompt } = useProductCard(card);
  // This hook has to come second, since it takes the whenSignedIn that useProductCard returns. In
  // the round button changing goes before the quantity: a spinner shows while it is true,
  // otherwise the count, or the cart icon when there is none.
  const { quantity, more, less, changing } = useCartLine(product, whenSignedIn);

  const { name, image, price, old_price, shop, department, category } = product;
  // Without a discount neither the old price nor the percentage is drawn; a discount of 20 reads
  // "-20%". The old price is used with an exclamation mark, so discountOf must give a discount
  // only for products that have one.
  const discount = discountOf(product);
  // The badge goes into the label as well as onto the picture: if the spoken text is "Dry food"
  // and the badge "New", the label is "Dry food, New".
  const badge = badgeOf(product);

  // The buttons are siblings of the large Touchable, not its children. They come after it and are
  // placed absolutely, so they lie on top and take the taps that fall on them. cardActions gives
  // the tile the same actions: the heart, with more and less while the product is in the cart or
  // addToCart while it isn't. A button added here needs its action there too. loginPrompt has to
  // stay in the tree, or a prompt from the hook would have nowhere to show.
  return (
    <View style={[styles.card, style]}>
      <Touchable
        label={badge ? `${spoken}, ${badge}` : spoken}
        onPress={open}
        {...cardActions(heart, ...(quantity ? [more, less] : [addToCart]))}
      >
        <View>
          <Picture uri={image} contentFit="cover" style={styles.picture} />
          <View style={styles.foot}>
            {!!badge && (
              <Text allowFontScaling={false} style={styles.badge}>
                {badge}
              </Text>
            )}
            <View style={styles.tags}>
              {!!price && (
                <View style={styles.prices}>
                  <Text allowFontScaling={false} style={styles.price}>
                    {priceText(price)}
                  </Text>
                  {!!discount && (
                    <Text allowFontScaling={false} style={textStyles.oldPrice}>
                      {priceText(old_price!)}
                    </Text>
                  )}
                </View>
              )}
              {!!discount && (
                <Text allowFontScaling={false} style={[styles.badge, styles.discount]}>
                  {`-${discount}%`}
                </Text>
              )}
            </View>
          </View>
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={[textStyles.name, styles.name]}>
            {name}
          </Text>
          <Text numberOfLines={1} style={textStyles.smallDetail}>
            {department?.name ?? category?.name}
          </Text>
        </View>
        <View style={styles.seller}>
          {shop?.name ? (
            <>
              <Text numberOfLines={1} style={textStyles.smallRemark}>
                {strings('Posted by')}
              </Text>
              <Text numberOfLines={2} style={textStyles.smallRemark}>
                {shop.name}
              </Text>
            </>
          ) : (
            <Text numberOfLines={2} style={textStyles.smallRemark}>
              {strings('from kalvora')}
            </Text>
          )}
        </View>
      </Touchable>
      <HeartButton
        {...offeredByCard}
        look="bookmark"
        name={name}
        liked={heart.liked}
        onPress={heart.onPress}
        style={styles.heart}
      />
      {!!quantity && (
        <Touchable {...offeredByCard} {...less} small style={[disc, styles.less]}>
          <View style={styles.minus} />
        </Touchable>
      )}
      <Touchable
        {...offeredByCard}
        {...(quantity ? more : addToCart)}
        small
        aria-busy={changing}
        style={styles.cart}
      >
        {changing ? (
          <ActivityIndicator size="small" color={darvoMyColors.white} />
        ) : quantity ? (
          <Text style={styles.count}>{quantity}</Text>
        ) : (
          <SVG source="Cart" width={16} height={16} color={darvoMyColors.white} />
        )}
      </Touchable>
      {loginPrompt}
    </View>
  );
}

/**
 * Two tiles fit side by side with 16 at the edges and between them: (390 - 48) / 2 = 171 on a
 * screen 390 wide. The seller's padding of 48 at the end keeps the shop's name clear of the cart
 * button, which takes 32 + 8 = 40 there. At the least height of 64 that button, 32 high and 16
 * from the bottom, stands in the middle of the seller's part. Positions use start and end, so they
 * mirror in a right-to-left layout.
 */
const styles = StyleSheet.create({
  card: {
    width: (screenWidth - 48) / 2,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  picture: { height: 168, backgroundColor: myColors.gray7 },
  foot: { position: 'absolute', bottom: 8, start: 8, end: 8, gap: 4 },
  tags: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  prices: { flexShrink: 1, paddingHorizontal: 8, borderRadius: 6, backgroundColor: '#FFFFFF' },
  price: { fontFamily: myfonts.SemiBold, fontSize: 14, lineHeight: 24, color: '#000000' },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderRadius: 10,
    overflow: 'hidden',
    fontFamily: myfonts.Medium,
    fontSize: 12,
    lineHeight: 20,
    color: '#FFFFFF',
    backgroundColor: myColors.red,
  },
  discount: { alignSelf: 'flex-end', flexShrink: 0, marginStart: 'auto' },
  texts: { gap: 4, padding: 8 },
  // Room for two lines, so that cards stand level.
  name: { minHeight: 38 },
  seller: {
    justifyContent: 'center',
    minHeight: 64,
    paddingVertical: 8,
    paddingStart: 8,
    paddingEnd: 48,
    borderTopWidth: 1,
    borderTopColor: myColors.cardBorder,
  },
  heart: { position: 'absolute', top: 8, end: 8 },
  less: { position: 'absolute', top: 8, start: 8, backgroundColor: myColors.red },
  minus: { width: 10, height: 2, borderRadius: 1, backgroundColor: '#FFFFFF' },
  cart: {
    position: 'absolute',
    bottom: 16,
    end: 8,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: darvoMyColors.primary,
  },
  count: { ...textStyles.name, color: darvoMyColors.white },
});
