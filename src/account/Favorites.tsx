import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { DOUBLE_TAP } from '../core/after';
import { strings } from '../core/localisation/Localization';
import { defultStyles } from '../core/theme/Theme';
import { useAnswer } from '../core/useAnswer';
import { useTitle } from '../core/useTitle';
import { ShopProductCard } from '../product/ProductCards';
import { ProductGrid } from '../product/ProductGrid';
import { storedHearts } from '../product/useFavourite';
import { getFavourites } from './accountRequests';

/** The products that the customer likes. Their hearts take them out. */
export function Favorites() {
  const favourites = useAnswer(getFavourites);
  useTitle(strings('Favorite'));

  const changes = storedHearts.useValue();
  const [changesBefore] = useState(changes);
  const reload = useEffectEvent(favourites.reload);
  useEffect(() => {
    if (changes === changesBefore) return;
    // The next product takes the place of the one that leaves.
    const timer = setTimeout(() => reload(), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [changes, changesBefore]);

  return (
    <View style={defultStyles.containerNew}>
      <ProductGrid
        {...favourites}
        card={ShopProductCard}
        items={favourites.data}
        loading={favourites.loading && !favourites.data}
        onPull={favourites.reload}
        keyOf={({ id }) => String(id)}
      />
    </View>
  );
}
