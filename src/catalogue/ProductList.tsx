/*
 * Connects `useProductList`, which holds the products, the search text and the filter, with a grid
 * and its header. The search bar and the price tabs both end in `filterData`; the tabs hand it
 * just the part that changes.
 */
import { StyleSheet, View } from 'react-native';

import { SearchBar } from '../components/fields/SearchBar';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles } from '../core/theme/Theme';
import { ProductGrid } from '../product/ProductGrid';
import { PriceTabs } from './PriceTabs';
import { useProductList } from './useProductList';

/** The products of a department, of one of its categories, or of a search. */
export function ProductList({ route }: ScreenProps<'ProductList'>) {
  // The search text the page was opened with is split off, and the remaining params go to the hook
  // as they are.
  const { search: sought = '', ...params } = route.params;
  const { products, filter, filterData, search, setSearch } = useProductList(params, sought);
  useTitle(sought);

  // The bar depends on `sought` and not on `search`: clearing the field while typing must not take
  // the field away.
  return (
    <View style={defultStyles.containerNew}>
      <ProductGrid
        {...products}
        header={
          <View style={styles.header}>
            {!!sought && <SearchBar search={search} setSearch={setSearch} onSearch={filterData} />}
            <PriceTabs
              isHighestFirst={filter.isHighestFirst}
              onChange={(isHighestFirst) => filterData({ isHighestFirst })}
            />
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12 },
});
