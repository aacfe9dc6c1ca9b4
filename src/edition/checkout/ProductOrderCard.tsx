/*
 * Draws a line of an order whose quantity is fixed, with a bookmark over its corner. The product's
 * props pass through to ProductFace, while the gift is first put into one text with its price.
 * Liking can be reached from the card's actions and from the bookmark, and both run the same
 * handler.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { HeartButton } from '../../components/buttons/HeartButton';
import { cardActions, offeredByCard } from '../../components/cardActions';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { marketBox } from '../../components/whiteBox';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import { ProductFace, type ProductFaceProps } from './ProductFace';

interface ProductOrderCardProps extends ProductFaceProps {
  /** What comes with it, and for how much. */
  giftTitle?: string;
  /**
   * Needed together with giftTitle: if it is missing or 0, the title isn't shown either.
   */
  giftCost?: number | string;
  count?: number;
  liked?: boolean;
  /** Gets whether the customer likes it now. */
  onLike?: (liked: boolean) => void;
  /**
   * Without it the card is disabled and has no button role.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A line of an order of the market. */
export function ProductOrderCard({
  giftTitle,
  giftCost,
  count = 1,
  liked = false,
  onLike,
  onPress,
  style,
  ...product
}: ProductOrderCardProps) {
  const price = usePrice();
  const name = product.productName ?? '';
  const gift =
    giftTitle && giftCost ? joinParts([giftTitle, `(${price(giftCost)})`], ' ') : undefined;
  // Passes on the opposite of what is shown, so a liked product calls onLike with false. The card
  // doesn't change by itself; it waits for the new liked value from its parent.
  const like = { label: strings('Like {{name}}', { name }), onPress: () => onLike?.(!liked) };

  // The bookmark is a sibling of the touchable card and not its child, so it is a press target of
  // its own and still works while the card is disabled.
  return (
    <View style={style}>
      <Touchable
        disabled={!onPress}
        role={onPress ? 'button' : undefined}
        onPress={onPress}
        {...cardActions(like)}
        style={[marketBox, styles.card]}
      >
        <ProductFace {...product} gift={gift}>
          <View style={styles.count}>
            <Text style={textStyles.name}>{count}</Text>
          </View>
        </ProductFace>
      </Touchable>
      <HeartButton
        {...offeredByCard}
        look="bookmark"
        name={name}
        liked={liked}
        onPress={like.onPress}
        style={styles.heart}
      />
    </View>
  );
}

/**
 * The offset of the bookmark equals the card's padding, which lines it up with the top of the
 * picture; a change to one needs the other. The minimum width lets the box of the count grow with
 * longer numbers.
 */
const styles = StyleSheet.create({
  card: { padding: 12 },
  count: {
    minWidth: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
  },
  heart: { position: 'absolute', top: 12, end: 12 },
});
