/*
 * Turns one line of a cart or of a placed order into the props of ProductOrderCard. Whether the
 * product is liked, and the way to change that, come from useFavourite; the chosen attributes
 * become texts before they are handed on.
 */
import type { CartItem } from '../cart/records';
import { useChoiceTexts } from '../cart/useChoiceTexts';
import { strings } from '../core/localisation/Localization';
import { useFavourite } from '../product/useFavourite';
import { ProductOrderCard } from './ProductOrderCard';
import type { OrderLine } from './records';

interface OrderedLineProps {
  /**
   * The line's own shop goes first. Where it is undefined the product's shop stands in, and where
   * that has no name either, the card shows a general text.
   */
  line: Pick<CartItem, 'shop' | 'quantity' | 'attributes' | 'cooking'> & Pick<OrderLine, 'product'>;
}

/** A line of the meat section as it was ordered, or will be. */
export function OrderedLine({
  line: { product, shop = product.shop, quantity, attributes, cooking },
}: OrderedLineProps) {
  const [liked, like] = useFavourite(product);
  return (
    <ProductOrderCard
      imageUri={product.image}
      companyName={shop?.name || strings('from kalvora')}
      productName={product.name}
      productSize={product.sub_product?.name}
      productAttributes={useChoiceTexts({ attributes })}
      cooking={cooking}
      price={product.price}
      count={quantity}
      liked={liked}
      onLike={like}
    />
  );
}
