import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { NotificationBell } from '../account/NotificationBell';
import { MarketCard } from '../catalogue/MarketCard';
import { Loaded } from '../components/lists/Loaded';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { useAnswer } from '../core/useAnswer';
import { ProductCard } from '../product/ProductCards';
import { CardRow } from './CardRow';
import { getOffers } from './homeRequests';

/** What is cheaper at the moment, and who sells it. */
export function Offers({ navigation }: ScreenProps<'Offers'>) {
  const offers = useAnswer(getOffers);

  useEffect(() => {
    navigation.setOptions({ title: strings('Offers'), headerRight: () => <NotificationBell /> });
  }, [navigation]);

  return (
    <View style={styles.page}>
      <Loaded answer={offers}>
        {({ products, shops }) => (
          <FlatList
            data={products}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <ProductCard product={item} style={styles.card} />}
            numColumns={2}
            columnWrapperStyle={styles.row}
            initialNumToRender={3}
            maxToRenderPerBatch={2}
            windowSize={5}
            ListFooterComponent={
              <CardRow
                title={strings('Shops')}
                data={shops}
                renderItem={(shop) => <MarketCard shop={shop} />}
              />
            }
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
          />
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F3F3F3' },
  content: { paddingTop: 5, paddingBottom: 40 },
  row: { justifyContent: 'center' },
  card: { margin: 5 },
});
