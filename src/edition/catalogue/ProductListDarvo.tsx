/*
 * Puts a search bar, price tabs and a filter modal around one list of products, all working on the
 * filter that useProductList returns. The route's params tell what is asked for first; after that
 * the search bar, the tabs and the modal each go through filterData. The modal is opened by a
 * button that the screen puts into the navigation header.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GeneralProductsFilterModal } from '../../catalogue/GeneralProductsFilterModal';
import { PriceTabs } from '../../catalogue/PriceTabs';
import { useProductList } from '../../catalogue/useProductList';
import { SearchBar } from '../../components/fields/SearchBar';
import { SVG } from '../../components/icons/SVG';
import { ItemList } from '../../components/lists/ItemList';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { screenWidth } from '../../core/theme/sizing';
import { defultStyles, myColors } from '../../core/theme/Theme';
import { Product } from '../../product/records';
import { ProductRowCard } from './ProductRowCard';

/** What the market's shops sell: of a department or one of its parts, of one product, or of a search. */
export function ProductListDarvo({ navigation, route }: ScreenProps<'ProductListDarvo'>) {
  // The title and the search are taken out, so that params holds just what narrows the question,
  // such as departmentId or mainProductId.
  const { title, search: sought, ...params } = route.params;
  const { products, filter, filterData, search, setSearch } = useProductList(params, sought, {
    isHighestFirst: false,
    readItem: Product,
  });
  const [isFiltering, setIsFiltering] = useState(false);

  // The name of the chosen part goes before the title of the route, and with neither the title is
  // empty.
  useTitle(filter.subCategory?.name ?? title ?? '');
  // A layout effect runs before the screen is painted, so the header is not first seen without its
  // button.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: ({ tintColor }) => (
        <SVG
          source="FilterDarvo"
          color={tintColor}
          accessibilityLabel={strings('Filter')}
          onPress={() => setIsFiltering(true)}
        />
      ),
    });
  }, [navigation]);

  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        {...products}
        onPull={products.reload}
        header={
          <View style={styles.header}>
            <SearchBar search={search} setSearch={setSearch} onSearch={filterData} />
            <PriceTabs
              lowestTabFirst
              isHighestFirst={filter.isHighestFirst}
              onChange={(isHighestFirst) => filterData({ isHighestFirst })}
              color={myColors.blue2}
            />
          </View>
        }
        renderItem={({ item }) => <ProductRowCard product={item} style={styles.product} />}
        contentContainerStyle={styles.content}
      />
      <GeneralProductsFilterModal
        isVisible={isFiltering}
        category_id={params.departmentId}
        subCategoryId={params.subCategoryId}
        sortBy={filter.isHighestFirst}
        onClose={() => setIsFiltering(false)}
        onDone={(subCategory, prices, isHighestFirst) => {
          setIsFiltering(false);
          // filterData takes some or all of the filter: the tabs give it just the order, the modal
          // all three values.
          filterData({ subCategory, prices, isHighestFirst });
        }}
      />
    </View>
  );
}

/**
 * The rows are centred, so the 32 taken off the width leave 16 at each side.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 12 },
  header: { gap: 12 },
  product: { width: screenWidth - 32, alignSelf: 'center' },
});
