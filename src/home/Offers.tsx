/*
 * Loads the offers and shows the products in a grid with a row of shops as its footer. The grid
 * may say that there is no data only when the shops are empty too, so shops without products do
 * not stand below a message that nothing was found.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { NotificationBell } from '../account/NotificationBell';
import { MarketCard } from '../catalogue/MarketCard';
import { CardRow } from '../components/lists/CardRow';
import { Loaded } from '../components/lists/Loaded';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import type { ScreenProps } from '../core/routing/routes';
import { ProductGrid } from '../product/ProductGrid';
import { getOffers } from './homeRequests';

/** What is cheaper at the moment, and who sells it. */
export function Offers({ navigation }: ScreenProps<'Offers'>) {
  const offers = useAnswer(getOffers);

  // Header options change the navigator's state, so they are set after rendering and not during
  // it.
  useEffect(() => {
    navigation.setOptions({ title: strings('Offers'), headerRight: () => <NotificationBell /> });
  }, [navigation]);

  return (
    <View style={styles.page}>
      <Loaded answer={offers}>
        {({ products, shops }) => (
          <ProductGrid
            items={products}
            showNoData={!shops.length}
            footer={
              <CardRow
                title={strings('Shops')}
                data={shops}
                renderItem={(shop) => <MarketCard shop={shop} />}
              />
            }
          />
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F3F3F3' },
});
