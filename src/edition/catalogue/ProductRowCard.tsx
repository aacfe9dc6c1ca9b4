import { ProductRow } from '../../product/ProductRow';
import type { ProductCardProps } from '../../product/ProductTile';
import { useQuickAdd } from '../../product/useQuickAdd';

/** A product of the shop edition as a row, from which it goes right into the cart. */
export function ProductRowCard(card: ProductCardProps) {
  const [add, isAdding] = useQuickAdd(card.product);
  return <ProductRow look="edition" {...card} onAdd={add} isAdding={isAdding} />;
}
