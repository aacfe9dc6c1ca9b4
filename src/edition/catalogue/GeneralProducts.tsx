/*
 * Shows the main products of a department in a searchable grid of two columns. The text being
 * typed and the text last searched for are separate states: only the second is part of the
 * request, so typing alone asks for nothing. A tap opens the list of products under that main
 * product, within the same department.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainProductEntry } from '../../catalogue/records';
import { SearchBar } from '../../components/fields/SearchBar';
import { SectionHeaderMarket } from '../../components/headers/SectionHeaderMarket';
import { ItemList } from '../../components/lists/ItemList';
import { useEndPoint } from '../../components/lists/useEndPoint';
import { strings } from '../../core/localisation/Localization';
import type { Navigation } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { screenWidth } from '../../core/theme/sizing';
import { defultStyles } from '../../core/theme/Theme';
import { ProductCardMarket } from './ProductCardMarket';

interface GeneralProductsProps {
  navigation: Navigation;
  route: { params?: { departmentId?: number } };
}

/** What several shops of a department offer, each at its own price. No route opens it yet. */
export function GeneralProducts({ navigation, route }: GeneralProductsProps) {
  const { departmentId } = route.params ?? {};
  const [search, setSearch] = useState('');
  const [q, setQ] = useState<string>();
  // Without a department there is no end point to ask. showNoData is off in that case too, so the
  // list doesn't claim that a search found nothing. Until the first search q is undefined.
  const products = useEndPoint(
    {
      EndPoint: departmentId ? 'main_products' : undefined,
      APIMethoud: 'POST',
      APIBody: { category_id: departmentId, q },
      pages: true,
    },
    { readItem: MainProductEntry },
  );
  useTitle(strings('general products'));

  const find = () => {
    // Setting q to the value it already holds would change nothing, so a repeated search has to
    // reload by hand. With q at "cat", a search for "cat" reloads, while one for "dog" goes into q
    // and changes the request.
    if (search === q) products.reload();
    else setQ(search);
  };

  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        {...products}
        onPull={products.reload}
        showNoData={!!departmentId}
        numColumns={2}
        header={
          <View style={styles.header}>
            <SearchBar search={search} setSearch={setSearch} onSearch={find} />
            <SectionHeaderMarket
              title={strings('general products')}
              iconSvgName="DogFeet"
              subTitle={strings('See the prices of the products in each store')}
              style={styles.title}
            />
          </View>
        }
        renderItem={({ item }) => (
          <View style={styles.product}>
            <ProductCardMarket
              mainProduct={item}
              onPress={() =>
                navigation.navigate('ProductListDarvo', {
                  departmentId,
                  mainProductId: item.id,
                  title: item.name,
                })
              }
              style={styles.card}
            />
          </View>
        )}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

/**
 * The 44 is the padding of 16 at both sides and the gap of 12, so on a screen 390 wide a cell gets
 * (390 - 44) / 2 = 173. The fixed width also keeps a lone product in the last row from spreading
 * across it. The card's style lifts ProductCardMarket's own width, so that it fills the cell.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 12 },
  header: { gap: 12 },
  title: { marginHorizontal: 16 },
  row: { gap: 12, paddingHorizontal: 16 },
  product: { width: (screenWidth - 44) / 2 },
  card: { width: 'auto' },
});
