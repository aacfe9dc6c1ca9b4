import { ItemOnCartDarvo } from '../cart/ItemOnCartDarvo';
import type { CartItem } from '../cart/records';
import { strings } from '../core/localisation/Localization';
import { useFavourite } from '../product/useFavourite';

/** A product that is about to be ordered. */
export function CheckoutLine({ line: { product, shop, quantity } }: { line: CartItem }) {
  const [liked, like] = useFavourite(product);
  return (
    <ItemOnCartDarvo
      isEditable={false}
      productName={product.name}
      companyName={shop?.name || strings('from kalvora')}
      imageUri={product.image}
      price={product.price}
      orderCounter={quantity}
      liked={liked}
      onLike={like}
    />
  );
}
