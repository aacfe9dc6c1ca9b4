/*
 * Renders a product as a horizontal card whose buttons change what the cart holds of it.
 * `useProductCard` supplies the general card actions and the sign-in guard, and `useCartLine`
 * takes that guard and supplies the quantity with its steps up and down. The quantity then decides
 * what the card offers: adding while there is none, more and less once there is some. All rows
 * share one remembered product id, which tells the row changed last to keep itself clear.
 */
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { HeartButton } from '../components/buttons/HeartButton';
import { cardActions, offeredByCard } from '../components/cardActions';
import { SVG } from '../components/icons/SVG';
import { useKeptClear } from '../components/keptClear';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { heldValue } from '../core/heldValue';
import { strings } from '../core/localisation/Localization';
import { showSuccess } from '../core/messages';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors, myColors } from '../core/theme/Theme';
import { usePrice } from '../core/usePrice';
import { useAddedSound } from '../platform/useAddedSound';
import { discountOf } from './discount';
import type { ProductCardProps } from './ProductTile';
import { useCartLine } from './useCartLine';
import { useProductCard } from './useProductCard';

interface ProductRowProps extends ProductCardProps {
  /**
   * The allowed values are the keys of `looks` below, so a new entry there is accepted here
   * without further change.
   */
  look: keyof typeof looks;
  /**
   * Adds a line of text, so `ROW_HEIGHT` no longer vouches for the height of the row.
   */
  showsSeller?: boolean;
  /**
   * Puts a spinner in place of the cart icon. It has no effect once the cart holds the product,
   * because the quantity button then follows `changing` instead.
   */
  isAdding?: boolean;
}

/**
 * Lives outside the component, so there is one value for all rows, and it outlasts a row that
 * unmounts.
 */
const lastChanged = heldValue<number | undefined>(undefined);

/** A product as a row. What the cart holds of it can be changed on the card. */
export function ProductRow({
  look,
  showsSeller = false,
  isAdding = false,
  style,
  ...card
}: ProductRowProps) {
  const { product } = card;
  const { cartIcon, heart: heartLook, color } = looks[look];
  const priceText = usePrice();
  // This call has to come before `useCartLine`, which needs `whenSignedIn`. Both hooks thus work
  // with the one `loginPrompt` that is rendered at the end of the card.
  const { spoken, open, heart, addToCart, addsAtOnce, whenSignedIn, loginPrompt } =
    useProductCard(card);
  const playAdded = useAddedSound();
  const { quantity, more, less, changing } = useCartLine(product, whenSignedIn, () => {
    playAdded();
    showSuccess(strings('Product has been updated in your cart'));
  });

  const { name = '', image, price, old_price, shop, category } = product;
  // A discount of 0 hides both the badge and the old price. The `old_price!` below relies on a
  // discount being given only to a product that has an old price.
  const discount = discountOf(product);
  // Writes the id when a change starts and clears nothing when it ends, so the row still counts as
  // the last changed while the message is showing. If product 7 is changed and then product 9, the
  // row of 7 stops matching as soon as 9 is stored.
  useEffect(() => {
    if (changing) lastChanged.set(product.id);
  }, [changing, product.id]);
  // Its own message would lie over the next tap.
  const row = useKeptClear(lastChanged.usePart((id) => id === product.id));

  // With some in the cart and `addsAtOnce` set, a tap on the card adds one more; otherwise it runs
  // the normal way into the cart, and a long press opens the product. The small buttons are
  // siblings of the large touchable, not children, so their taps do not also run the card's. Their
  // actions are handed to `cardActions` as well, and that list must change together with the
  // buttons: heart, more and less with a quantity, heart and add without one.
  return (
    <View ref={row} style={[styles.card, style]}>
      <Touchable
        label={spoken}
        onPress={quantity && addsAtOnce ? more.onPress : addToCart.onPress}
        onLongPress={open}
        {...cardActions(heart, ...(quantity ? [more, less] : [addToCart]))}
        style={styles.content}
      >
        <View>
          <Picture uri={image} contentFit="cover" style={styles.picture} />
          {!!discount && <Text style={styles.discount}>{` -${discount}%`}</Text>}
        </View>
        <View style={styles.texts}>
          {showsSeller && !!shop?.name && <Text style={textStyles.smallDetail}>{shop.name}</Text>}
          <Text numberOfLines={2} style={textStyles.name}>
            {name}
          </Text>
          <Text style={textStyles.smallDetail}>{category?.name}</Text>
          {!!price && (
            <Text style={[textStyles.price, styles.price, { color }]}>{priceText(price)}</Text>
          )}
          {!!discount && <Text style={textStyles.oldPrice}>{priceText(old_price!)}</Text>}
        </View>
      </Touchable>
      <View style={styles.actions}>
        <HeartButton
          {...offeredByCard}
          look={heartLook}
          name={name}
          liked={heart.liked}
          onPress={heart.onPress}
        />
        {quantity ? (
          <Touchable
            {...offeredByCard}
            {...more}
            small
            aria-busy={changing}
            style={[styles.quantity, { backgroundColor: color }]}
          >
            {changing ? (
              <ActivityIndicator size="small" color={myColors.white} />
            ) : (
              <Text style={styles.count}>{quantity}</Text>
            )}
          </Touchable>
        ) : (
          <Touchable {...offeredByCard} {...addToCart} small aria-busy={isAdding}>
            {isAdding ? (
              <ActivityIndicator color={myColors.textDarkNew} style={styles.adding} />
            ) : (
              <SVG source={cartIcon} />
            )}
          </Touchable>
        )}
      </View>
      {!!quantity && (
        <Touchable {...offeredByCard} {...less} small style={styles.less}>
          <View style={styles.minus} />
        </Touchable>
      )}
      {loginPrompt}
    </View>
  );
}

/** Of a row without its seller, whose texts always fit beside the picture. */
export const ROW_HEIGHT = 116;

/**
 * `as const` keeps the icon and heart names as literal types instead of plain strings. It may
 * stand below the component because it is read only when a row renders.
 */
const looks = {
  meat: { cartIcon: 'AddToCart2', heart: 'heart', color: myColors.primary },
  edition: {
    cartIcon: 'AddToCartDarvo',
    heart: 'bookmark',
    color: darvoMyColors.textColorInWhiteBG,
  },
} as const;

/**
 * `ROW_HEIGHT` is the picture's 98, two paddings of 8 and two borders of 1, together 116, so a
 * change to one of them concerns the constant too. `adding` is as large as `quantity`, 40 by 40,
 * which keeps the button's place steady when one gives way to the other. The automatic margin
 * pushes the price to the bottom of the text column.
 */
const styles = StyleSheet.create({
  card: {
    width: 340,
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  content: { flex: 1, flexDirection: 'row', gap: 8, padding: 8 },
  picture: { width: 105, height: 98, borderRadius: 6, backgroundColor: myColors.gray7 },
  discount: {
    position: 'absolute',
    top: 4,
    end: 4,
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    fontFamily: myfonts.Regular,
    fontSize: 10,
    lineHeight: 16,
    color: myColors.white,
    backgroundColor: myColors.red,
  },
  texts: { flex: 1 },
  price: { marginTop: 'auto' },
  actions: { alignItems: 'center', justifyContent: 'space-between', padding: 8 },
  quantity: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
  adding: { width: 40, height: 40 },
  count: { ...textStyles.button, fontFamily: myfonts.SemiBold },
  less: {
    position: 'absolute',
    top: 4,
    start: 4,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: myColors.red,
  },
  minus: { width: 10, height: 2, borderRadius: 1, backgroundColor: myColors.white },
});
