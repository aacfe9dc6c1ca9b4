import { ProductRow } from '../../product/ProductRow';
import type { ProductCardProps } from '../../product/ProductTile';
import { useQuickAdd } from '../../product/useQuickAdd';

interface ProductRowCardProps extends ProductCardProps {
  /** The page around it tells who sells it. */
  isInShop?: boolean;
}

/** A product of the shop edition as a row, from which it goes right into the cart. */
export function ProductRowCard({ isInShop = false, ...card }: ProductRowCardProps) {
  const [add, isAdding] = useQuickAdd(card.product, card.onSignIn);
  return (
    <ProductRow look="edition" showsSeller={!isInShop} {...card} onAdd={add} isAdding={isAdding} />
  );
}
