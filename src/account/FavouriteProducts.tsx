/*
 * Shows the liked products in a grid, drawn with whichever card component the caller passes, so
 * one screen can serve several looks. The answer of useFavourites becomes grid props through
 * asList.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { asList } from '../components/lists/asList';
import { useGround } from '../components/useGround';
import { strings } from '../core/localisation/Localization';
import { useTitle } from '../core/routing/useTitle';
import { ProductGrid } from '../product/ProductGrid';
import type { ProductCardProps } from '../product/ProductTile';
import { useFavourites } from './useFavourites';

interface FavouriteProductsProps {
  /** In the look of the section. */
  card: ComponentType<ProductCardProps>;
}

/** The products that the customer likes on the server in force. */
export function FavouriteProducts({ card }: FavouriteProductsProps) {
  // Its props are spread first, so card and keyOf below win over any of the same name.
  const favourites = useFavourites();
  useTitle(strings('Favorite'));

  return (
    <View style={useGround()}>
      <ProductGrid {...asList(favourites)} card={card} keyOf={({ id }) => String(id)} />
    </View>
  );
}
