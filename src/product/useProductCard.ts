import { useNavigation } from '@react-navigation/native';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/pages';
import type { Navigation } from '../core/routes';
import { usePrice } from '../core/usePrice';
import { discountOf } from './discount';
import type { Product } from './records';
import { useFavourite } from './useFavourite';

export interface ProductCardActions {
  product: Product;
  /** What a tap does instead of opening the product's page. */
  onPress?: () => void;
  /** Called before a guest's sign-in opens, to close what would lie over it. */
  onSignIn?: () => void;
}

/** What the cards of a product do and say, whatever they look like. They draw the prompt. */
export function useProductCard({ product, onPress, onSignIn }: ProductCardActions) {
  const navigation = useNavigation<Navigation>();
  const priceText = usePrice();
  const { loginPrompt, whenSignedIn } = useLoginPrompt({ onSignIn });
  const [liked, turnHeart] = useFavourite(product);

  const { id, name = '', shop, price, old_price, has_attributes } = product;
  const open = onPress ?? (() => navigation.navigate(...pages().product({ productId: id })));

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
      // The page of a product with options can be seen without an account.
      onPress: has_attributes ? open : whenSignedIn(open),
    },
    whenSignedIn,
    loginPrompt,
  };
}
