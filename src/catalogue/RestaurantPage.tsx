/*
 * Loads a shop and shows its products under a search bar, the shop's header and tabs for its
 * menus. `RestaurantPage` owns the shop's answer, and `useShopProducts` in `ShopPage` owns the
 * products, the tab and the search. Data also flows back: fresh contents go up through
 * `onFreshTabs` into the answer and come down again as `shop`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SearchBar } from '../components/fields/SearchBar';
import { Loaded } from '../components/lists/Loaded';
import { AppType } from '../core/AppType';
import { useWhileHere } from '../core/requests/server';
import { useAnswer } from '../core/requests/useAnswer';
import { pages } from '../core/routing/pages';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { useAppSelector } from '../core/store/appStore';
import { defultStyles } from '../core/theme/Theme';
import { ShopProductCard } from '../product/ProductCards';
import { ProductGrid } from '../product/ProductGrid';
import { DepartmentTabs } from './DepartmentTabs';
import { ShopHeader } from './ShopHeader';
import { getShopData, type ShopContents } from './shopRequests';
import { useShopProducts } from './useShopProducts';

/** A shop, restaurant or charity with what it sells. */
export function RestaurantPage({ navigation, route }: ScreenProps<'RestaurantPage'>) {
  const { restaurant, is_thirty_min = 0 } = route.params;
  // Taken from the app's session. It is not the same as `is_thirty_min`, which comes with the
  // route and is passed on to the product's page.
  const isThirtyMin = useAppSelector(({ session }) => session.appType === AppType.MINUTES);
  const shop = useAnswer(getShopData, restaurant.id, isThirtyMin);
  const name = useWhileHere(restaurant.name);
  // The name from the route fills the title until the loaded one arrives.
  useTitle(shop.data?.name ?? name ?? '');

  const refreshTabs = ({ menus, top_selling_products }: ShopContents) => {
    // Replaces the tabs and the best sellers and leaves the shop's other fields alone. Contents
    // without menus are ignored, as they would empty the row of tabs under the customer's finger.
    if (menus.length) shop.update((before) => ({ ...before, menus, top_selling_products }));
  };

  return (
    <View style={defultStyles.containerNew}>
      <Loaded answer={shop} onBack={navigation.goBack}>
        {(contents) => (
          <ShopPage
            shop={contents}
            isThirtyMin={isThirtyMin}
            is_thirty_min={is_thirty_min}
            onFreshTabs={refreshTabs}
          />
        )}
      </Loaded>
    </View>
  );
}

interface ShopPageProps {
  shop: ShopContents;
  isThirtyMin: boolean;
  /** What is bought from here comes within 30 minutes. */
  is_thirty_min: 0 | 1;
  onFreshTabs: (fresh: ShopContents) => void;
}

/**
 * A component of its own because `useShopProducts` needs a loaded shop and a hook must not be
 * called conditionally; `Loaded` draws it once the contents are there.
 */
function ShopPage({ shop, isThirtyMin, is_thirty_min, onFreshTabs }: ShopPageProps) {
  const { navigate } = useNavigation();
  const { products, tab, chooseTab, search, setSearch, runSearch } = useShopProducts(
    shop,
    isThirtyMin,
    onFreshTabs,
  );

  // `pages().product` gives the arguments for `navigate`, and it is asked at the press, not at
  // rendering. The tab for best sellers is offered when the shop has at least one.
  return (
    <ProductGrid
      {...products}
      card={ShopProductCard}
      onPress={({ id }) => navigate(...pages().product({ productId: id, shop, is_thirty_min }))}
      header={
        <View style={styles.header}>
          <SearchBar search={search} setSearch={setSearch} onSearch={runSearch} />
          <ShopHeader shop={shop} isThirtyMin={isThirtyMin} />
          <DepartmentTabs
            data={shop.menus}
            choosenCard={tab}
            onChooseCard={chooseTab}
            noFilter
            showAll
            showBestSelling={shop.top_selling_products.length > 0}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: 16 },
});
