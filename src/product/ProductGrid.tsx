/*
 * Shows products in a two-column list, one card for each item. The caller's list props are spread
 * first, so the column count, item height, renderer and spacing set here win over them. Without
 * `onPress` the card gets `undefined` rather than an empty handler, which leaves its own tap
 * behaviour in place.
 */
import type { ComponentProps, ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { ItemList } from '../components/lists/ItemList';
import { screenWidth } from '../core/theme/sizing';
import { ProductCard } from './ProductCards';
import { CARD_HEIGHT, type ProductCardProps } from './ProductTile';
import type { Product } from './records';

interface ProductGridProps extends Omit<ComponentProps<typeof ItemList<Product>>, 'renderItem'> {
  /**
   * A replacement has to keep to `CARD_HEIGHT`, because the list is told that height whatever card
   * is drawn.
   */
  card?: ComponentType<ProductCardProps>;
  /** What a tap on a product does instead of opening its page. */
  onPress?: (product: Product) => void;
}

/** Products in two columns. */
export const ProductGrid = ({ card: Card = ProductCard, onPress, ...list }: ProductGridProps) => (
  <ItemList
    {...list}
    numColumns={2}
    itemHeight={CARD_HEIGHT}
    renderItem={({ item }) => (
      <Card product={item} onPress={onPress && (() => onPress(item))} style={styles.card} />
    )}
    columnWrapperStyle={styles.row}
    contentContainerStyle={styles.content}
  />
);

/**
 * The 48 is two side paddings and one gap of 16. On a screen of 390 a card is 171 wide, and 16 +
 * 171 + 16 + 171 + 16 gives 390 again.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 12 },
  row: { gap: 16, paddingHorizontal: 16 },
  card: { width: (screenWidth - 48) / 2 },
});
