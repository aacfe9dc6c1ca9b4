import { useNavigation } from '@react-navigation/native';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import type { Navigation } from '../core/routing/routes';
import { usePrice } from '../core/usePrice';
import { discountOf } from './discount';
import type { Product } from './records';
import { useFavourite } from './useFavourite';

export interface ProductCardActions {
  product: Product;
  /** Puts a product without options into the cart; otherwise its page does. */
  onAdd?: () => void;
  /** What a tap does instead of opening the product's page. */
  onPress?: () => void;
  /** Called before a guest's sign-in opens or a refusal is told, to close what would lie over it. */
  onSignIn?: () => void;
}

/** What the cards of a product do and say, whatever they look like. They draw the prompt. */
export function useProductCard({ product, onAdd, onPress, onSignIn }: ProductCardActions) {
  const navigation = useNavigation<Navigation>();
  const priceText = usePrice();
  const { loginPrompt, whenSignedIn } = useLoginPrompt({ onSignIn });
  const [liked, turnHeart] = useFavourite(product);

  const { id, name = '', shop, price, old_price, has_attributes, sub_product } = product;
  const open = onPress ?? (() => navigation.navigate(...pages().product({ productId: id })));

  // The page of such a product can be seen without an account.
  const hasOptions = has_attributes || (!!onAdd && !!sub_product?.length);

  const spoken = [
    name,
    shop?.name,
    !!price && priceText(price),
    !!discountOf(product) && strings('was {{price}}', { price: old_price! }),
  ];

  return {
    spoken: spoken.filter(Boolean).join(', '),
    open,
    heart: {
      label: strings(liked ? 'Unlike {{name}}' : 'Like {{name}}', { name }),
      liked,
      onPress: whenSignedIn(turnHeart),
    },
    addToCart: {
      label: strings('Add {{name}} to cart', { name }),
      onPress: hasOptions ? open : whenSignedIn(onAdd ?? open),
    },
    /** Nothing has to be chosen on its page first. */
    addsAtOnce: !!onAdd && !hasOptions,
    whenSignedIn,
    loginPrompt,
  };
}
