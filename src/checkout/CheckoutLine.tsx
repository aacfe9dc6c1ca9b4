/*
 * Shows a cart line that can no longer be edited, though the product can still be marked as a
 * favourite.
 */
import { ItemOnCartDarvo } from '../cart/ItemOnCartDarvo';
import type { CartItem } from '../cart/records';
import { useDistinction } from '../cart/useChoiceTexts';
import { strings } from '../core/localisation/Localization';
import { useFavourite } from '../product/useFavourite';

/**
 * The line comes with its neighbours, because its choices are worked out against them.
 */
interface CheckoutLineProps {
  line: CartItem;
  /** Of its cart. */
  lines: readonly CartItem[];
}

/** A product that is about to be ordered. */
export function CheckoutLine({ line, lines }: CheckoutLineProps) {
  const { product, shop, quantity } = line;
  const [liked, like] = useFavourite(product);
  // Where this gives nothing, no details are shown at all, not even the name of the sub-product.
  const choices = useDistinction(line, lines);
  return (
    <ItemOnCartDarvo
      isEditable={false}
      productName={product.name}
      companyName={shop?.name || strings('from kalvora')}
      details={choices && [product.sub_product?.name, ...choices]}
      imageUri={product.image}
      price={product.price}
      orderCounter={quantity}
      liked={liked}
      onLike={like}
    />
  );
}
