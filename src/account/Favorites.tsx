import { View } from 'react-native';

import { asList } from '../components/lists/asList';
import { strings } from '../core/localisation/Localization';
import { defultStyles } from '../core/theme/Theme';
import { useTitle } from '../core/useTitle';
import { ShopProductCard } from '../product/ProductCards';
import { ProductGrid } from '../product/ProductGrid';
import { useFavourites } from './useFavourites';

/** The products that the customer likes. */
export function Favorites() {
  const favourites = useFavourites();
  useTitle(strings('Favorite'));

  return (
    <View style={defultStyles.containerNew}>
      <ProductGrid {...asList(favourites)} card={ShopProductCard} keyOf={({ id }) => String(id)} />
    </View>
  );
}
