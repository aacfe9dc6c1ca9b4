import { ProductRow } from './ProductRow';
import { ProductTile, type ProductCardProps } from './ProductTile';

interface OfferedProductCardProps extends ProductCardProps {
  /** Shows until when the product's limited offer holds. */
  showsOffer?: boolean;
}

/** The cards that screens pick by name: of most lists, of suggestions, and of a shop's own page. */
export const ProductCard = (card: OfferedProductCardProps) => (
  <ProductTile look="narrow" isTopSelling {...card} />
);
export const ProductCardSuggested = (card: ProductCardProps) => (
  <ProductTile look="narrow" {...card} />
);
export const SuggestedProductRowCard = (card: ProductCardProps) => (
  <ProductRow look="meat" {...card} />
);
export const ShopProductCard = (card: ProductCardProps) => <ProductTile look="half" {...card} />;
