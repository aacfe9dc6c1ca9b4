/*
 * Draws one product of a bundle as a row with its picture, name, category and count. The row opens
 * the product, and a bookmark button lies over its upper corner. Both actions come from
 * useProductCard, which also gives the login prompt drawn at the end. The count is only shown; it
 * can't be changed here.
 */
import { StyleSheet, View } from 'react-native';

import { HeartButton } from '../../components/buttons/HeartButton';
import { cardActions, offeredByCard } from '../../components/cardActions';
import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { joinParts } from '../../core/localisation/joinParts';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import type { ProductCardProps } from '../../product/ProductTile';
import { useProductCard } from '../../product/useProductCard';

interface ProductCardDarvoProps extends ProductCardProps {
  /** How many of it the bundle holds. */
  bundlesQty?: number;
}

/** A product that belongs to a bundle. */
export function ProductCardDarvo({ bundlesQty = 0, style, ...card }: ProductCardDarvoProps) {
  // product is read from card without being taken out, so the hook below still gets it along with
  // the other props, such as onPress.
  const { name, image, category } = card.product;
  // Of what the hook returns, addToCart is left aside: this row offers no way to put a single part
  // of the bundle into the cart.
  const { open, heart, loginPrompt } = useProductCard(card);

  // The label says in one phrase what the row shows in pieces: two of "Dry food" in the category
  // "Dogs" read "2 × Dry food, Dogs". The category's name may be undefined and is left to
  // joinParts.
  return (
    <View style={[styles.card, style]}>
      <Touchable
        label={joinParts([`${bundlesQty} × ${name}`, category?.name], ', ')}
        onPress={open}
        {...cardActions(heart)}
        style={styles.content}
      >
        <Picture uri={image} contentFit="cover" style={styles.picture} />
        <View style={styles.texts}>
          <Text style={textStyles.name}>{name}</Text>
          <Text style={textStyles.smallDetail}>{category?.name}</Text>
        </View>
        <Text style={styles.quantity}>{bundlesQty}</Text>
      </Touchable>
      <HeartButton
        {...offeredByCard}
        look="bookmark"
        name={name}
        liked={heart.liked}
        onPress={heart.onPress}
        style={styles.heart}
      />
      {loginPrompt}
    </View>
  );
}

/**
 * The quantity's line height and least width are both 32 with a radius of 16, which makes a circle
 * for short numbers; longer ones stretch it into a pill. It sits at the foot of the row, clear of
 * the bookmark at the top, and the padding at the end of the texts helps keep the name from
 * running under that bookmark.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 15,
    backgroundColor: '#FFFFFF',
  },
  content: { flexDirection: 'row', gap: 12, padding: 8 },
  picture: { width: 96, height: 88, borderRadius: 8, backgroundColor: myColors.gray7 },
  texts: { flex: 1, gap: 4, paddingTop: 4, paddingEnd: 20 },
  quantity: {
    ...textStyles.title,
    alignSelf: 'flex-end',
    minWidth: 32,
    paddingHorizontal: 8,
    borderRadius: 16,
    overflow: 'hidden',
    textAlign: 'center',
    lineHeight: 32,
    color: '#FFFFFF',
    backgroundColor: darvoMyColors.darvoBlueColor,
  },
  heart: { position: 'absolute', top: 8, end: 8 },
});
