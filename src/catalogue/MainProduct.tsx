/*
 * Loads the products of one main product in a single request and then searches and orders them
 * without asking the server again. `MainProduct` owns the request and the title;
 * `SearchableProducts` is drawn once the answer is there and owns the search text, the order and
 * the result. A result is kept as product objects, which are matched against the current
 * `products` on each render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchBar } from '../components/fields/SearchBar';
import { searchInData } from '../components/fields/searchInData';
import { SectionHeader } from '../components/headers/SectionHeader';
import { Loaded } from '../components/lists/Loaded';
import { strings } from '../core/localisation/Localization';
import { useWhileHere } from '../core/requests/server';
import { useAnswer } from '../core/requests/useAnswer';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles } from '../core/theme/Theme';
import { ProductGrid } from '../product/ProductGrid';
import type { Product } from '../product/records';
import { getProductsOfMainProducts } from './catalogueRequests';
import { PriceTabs } from './PriceTabs';

/** The forms in which a department offers one main product. */
export function MainProduct({ navigation, route }: ScreenProps<'MainProduct'>) {
  const { departmentId, mainProduct } = route.params;
  const answer = useAnswer(getProductsOfMainProducts, departmentId, mainProduct.id);
  useTitle(useWhileHere(mainProduct.name) ?? '');

  return (
    <View style={defultStyles.containerNew}>
      <Loaded answer={answer} onBack={navigation.goBack}>
        {({ products }) => <SearchableProducts products={products} />}
      </Loaded>
    </View>
  );
}

/** They are all here already, so the phone itself searches and orders them. */
function SearchableProducts({ products }: { products: Product[] }) {
  // Undefined means that nothing was searched or ordered yet, and all products show as they came.
  // An empty array is a result too: the page then shows no products.
  const [found, setFound] = useState<Product[]>();
  // Whoever signs in gets them again, with their own hearts.
  const shown = found?.flatMap((item) => {
    // The same id can come from two shops, so the shop has to match as well. Two products without
    // a shop count as equal there.
    const isSame = (one: Product) => one.id === item.id && one.shop?.id === item.shop?.id;
    // While the list is unchanged, the object itself is in it and is kept. After a reload its
    // counterpart takes its place; if there is none, `flatMap` drops the item because of the empty
    // array.
    return products.includes(item) ? item : (products.find(isSame) ?? []);
  });
  const [searchTxt, setSearchTxt] = useState('');
  // True marks the tab for the highest price.
  const [sortByPriceUp, setSortByPriceUp] = useState(false);

  // `change` is spread last and wins over the state. The handlers below need this: a state just
  // set is not visible in the running render, so after typing the last letter of "Beef"
  // `searchTxt` would still be "Bee".
  const search = (change: { searchTxt?: string; sortByPriceUp?: boolean } = {}) =>
    searchInData({ data: products, searchTxt, sortByPriceUp, ...change }, setFound);

  return (
    <ProductGrid
      items={shown ?? products}
      header={
        <View style={styles.header}>
          <SearchBar
            search={searchTxt}
            setSearch={(text) => {
              setSearchTxt(text);
              search({ searchTxt: text });
            }}
            onSearch={search}
          />
          <PriceTabs
            isHighestFirst={sortByPriceUp}
            onChange={(isHighest) => {
              // A press on the tab that is already marked does nothing, so the products keep the
              // order they came in until the other tab is pressed.
              if (isHighest === sortByPriceUp) return;
              setSortByPriceUp(isHighest);
              search({ sortByPriceUp: isHighest });
            }}
          />
          <SectionHeader title={strings('All Products')} style={styles.title} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: 12 },
  title: { marginHorizontal: 16 },
});
