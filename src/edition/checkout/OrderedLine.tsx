/*
 * Turns a cart or order line into the props of ProductOrderCard and adds the customer's liking of
 * the product, which useFavourite reads and changes.
 */
import type { CartItem } from '../../cart/records';
import { strings } from '../../core/localisation/Localization';
import type { OrderLine } from '../../orders/records';
import { useFavourite } from '../../product/useFavourite';
import { ProductOrderCard } from './ProductOrderCard';

interface OrderedLineProps {
  /**
   * A line's own shop goes before the product's; if neither has a name, a fixed text stands in for
   * the company.
   */
  line: Pick<CartItem, 'shop' | 'quantity'> & Pick<OrderLine, 'product'>;
}

/** A line of the market as it was ordered, or will be. */
export function OrderedLine({
  line: { product, shop = product.shop, quantity },
}: OrderedLineProps) {
  const [liked, like] = useFavourite(product);
  return (
    <ProductOrderCard
      productName={product.name}
      companyName={shop?.name || strings('from kalvora')}
      productSize={product.sub_product?.name}
      imageUri={product.image}
      price={product.price}
      count={quantity}
      liked={liked}
      onLike={like}
    />
  );
}
