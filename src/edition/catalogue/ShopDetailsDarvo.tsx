/*
 * Loads one shop by its id and shows its front, two tabs, its menus and its products in a single
 * scrolling list. The answer of getShopData feeds useMenuProducts, which gives back the products
 * to show together with the menu, the search and the order. A search or a new order goes through
 * showProducts, which turns to the products tab first; when sought changes, the list scrolls to
 * the tabs.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import { getShopData } from '../../catalogue/shopRequests';
import { useMenuProducts } from '../../catalogue/useMenuProducts';
import { AdBanner } from '../../components/cards/AdBanner';
import { ChipRow } from '../../components/choices/ChipRow';
import { MarketTop } from '../../components/headers/MarketTop';
import { SVG } from '../../components/icons/SVG';
import { ItemList } from '../../components/lists/ItemList';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { useAnswer } from '../../core/requests/useAnswer';
import { pages } from '../../core/routing/pages';
import type { ScreenProps } from '../../core/routing/routes';
import { textStyles } from '../../core/theme/textStyles';
import { defultStyles, myColors } from '../../core/theme/Theme';
import { tabRole } from '../../platform/roles';
import { ROW_HEIGHT } from '../../product/ProductRow';
import type { Product } from '../../product/records';
import { AboutShop } from './AboutShop';
import { ProductRowCard } from './ProductRowCard';
import { SearchAndBack } from './SearchAndBack';
import { ShopFront } from './ShopFront';
import { SortFilterModal } from './SortFilterModal';

type ShopPageProps = ScreenProps<'ShopDetailsDarvo'>;

/** A shop or clinic of the market: all that it sells, and what it tells of itself. */
export const ShopDetailsDarvo = (page: ShopPageProps) => (
  // An open page may be asked for another shop, which has other menus.
  <ShopPage key={page.route.params.shop.id} {...page} />
);

/**
 * All state lives here and not in ShopDetailsDarvo, so that another shop id, which changes the
 * key, mounts this component anew. The search, the menu, the tab and the scroll position of the
 * former shop are then dropped together.
 */
function ShopPage({ navigation, route }: ShopPageProps) {
  // The shop in the route serves just for its id; what the page shows comes from the answer. Until
  // that is there shop is undefined, which the parts below test for.
  const {
    data: shop,
    loading,
    failure,
    reload,
  } = useAnswer(getShopData, route.params.shop.id, false);
  // What is not named here is gathered in searching, from which MarketTop gets its text, its
  // setter and its search.
  const { products, sought, menu, chooseMenu, sort, ...searching } = useMenuProducts(shop);
  const [isAbout, setIsAbout] = useState(false);
  const [isSearching, setIsSearching] = useState(false);
  const [isSorting, setIsSorting] = useState(false);

  const list = useRef<FlatList<Product>>(null);
  // A ref and not a state, because the place is needed just at the moment of scrolling, and noting
  // it must not draw the page again. It begins at 0, which is the top of the list.
  const tabsStart = useRef(0);
  // What was found would stand below the screen.
  useEffect(() => {
    // Without a sought nothing moves, so a page that has just been opened stays at its top.
    if (sought) list.current?.scrollToOffset({ offset: tabsStart.current });
  }, [sought]);

  // The about tab hands the list no items, so what was found would stay unseen if this did not
  // leave that tab.
  const showProducts = (find: () => void) => {
    setIsAbout(false);
    find();
  };

  // Loading and failure reach the list just while there is no shop, so a later failure does not
  // take away a page that is already filled. The about tab keeps the same list without items: its
  // text stands in the header, and showNoData is off so that the list does not report itself as
  // empty.
  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        ref={list}
        items={isAbout ? [] : products}
        loading={loading && !shop}
        failure={shop ? undefined : failure}
        reload={reload}
        showNoData={!isAbout}
        itemHeight={ROW_HEIGHT}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ProductRowCard
            isInShop
            // What is bought here is bought from this shop, whoever else sells it.
            product={{ ...item, shop, department: item.department ?? shop?.department }}
            onPress={() => navigation.navigate(...pages().product({ productId: item.id, shop }))}
            style={styles.product}
          />
        )}
        header={
          <View style={styles.header}>
            <MarketTop
              search={searching.search}
              setSearch={searching.setSearch}
              onSearch={() => showProducts(searching.serachOnData)}
              isSearching={isSearching}
              bar={
                <SearchAndBack
                  onSearch={shop && (() => setIsSearching(true))}
                  beside={
                    shop && (
                      <SVG
                        source="FilterDarvo"
                        accessibilityLabel={strings('Filter')}
                        onPress={() => setIsSorting(true)}
                      />
                    )
                  }
                />
              }
            />
            {shop && (
              <>
                <ShopFront
                  shop={shop}
                  onPressRating={() =>
                    navigation.navigate('RatesDarvo', {
                      shop,
                      shopId: shop.id,
                      rating: shop.rating,
                    })
                  }
                />
                {!!shop.banners[0] && <AdBanner imageUri={shop.banners[0]} style={styles.banner} />}
                <View
                  role="tablist"
                  onLayout={({ nativeEvent }) => {
                    // The y counts from the top of the header view, in which the tabs stand
                    // directly. It serves as a scroll offset as long as the header begins where
                    // the content of the list begins, so a padding above the header would have to
                    // be added here.
                    tabsStart.current = nativeEvent.layout.y;
                  }}
                  style={styles.tabs}
                >
                  <PageTab
                    title={strings('Products')}
                    isChosen={!isAbout}
                    onPress={() => setIsAbout(false)}
                  />
                  <PageTab
                    title={strings('About the store')}
                    isChosen={isAbout}
                    onPress={() => setIsAbout(true)}
                  />
                </View>
                {isAbout && <AboutShop shop={shop} />}
                {!isAbout && shop.menus.length > 1 && (
                  <ChipRow chips={shop.menus} chosenId={menu?.id} onChoose={chooseMenu} />
                )}
              </>
            )}
          </View>
        }
        contentContainerStyle={styles.content}
      />
      <SortFilterModal
        // It opens with the order in force.
        key={String(sought?.sortByPriceUp)}
        isVisible={isSorting}
        sortByPriceUp={sought?.sortByPriceUp}
        onClose={() => setIsSorting(false)}
        onDone={(isLowestFirst) => {
          // Once the new order reaches sought, the key of the modal changes, say from "undefined"
          // to "true", and mounts it anew. As isSorting is false by then, the fresh modal stays
          // closed.
          setIsSorting(false);
          showProducts(() => sort(isLowestFirst));
        }}
      />
    </View>
  );
}

interface PageTabProps {
  title: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The chosen tab is marked by a dot as well as by its colour, and aria-selected tells it to those
 * who hear the page.
 */
const PageTab = ({ title, isChosen, onPress }: PageTabProps) => (
  <Touchable role={tabRole} aria-selected={isChosen} onPress={onPress} style={styles.tab}>
    <Text style={[textStyles.title, isChosen && styles.chosen]}>{title}</Text>
    {isChosen && <View style={styles.dot} />}
  </Touchable>
);

/**
 * Both tabs have a flex of 1 and so share the width equally, however long their titles are.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 32 },
  header: { gap: 16 },
  banner: { width: 'auto', marginHorizontal: 16 },
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  chosen: { color: myColors.discountRed },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: myColors.discountRed },
  product: { width: 'auto', marginHorizontal: 16 },
});
