/*
 * Lists the shops that come with the route's parameters and filters them by a search among those
 * same shops. The icon in the header shows or hides the search field, and each press also drops
 * the text and the hits, which brings the full list back. Hits are kept together with the list
 * they were found in, and that decides whether they are shown.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import type { Shop } from '../../catalogue/records';
import { SearchBar } from '../../components/fields/SearchBar';
import { searchInData } from '../../components/fields/searchInData';
import { CustomHeader } from '../../components/headers/CustomHeader';
import { SVG } from '../../components/icons/SVG';
import { ItemList } from '../../components/lists/ItemList';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routing/routes';
import { screenWidth } from '../../core/theme/sizing';
import { defultStyles } from '../../core/theme/Theme';
import { ShopCardMarket } from './ShopCardMarket';

/** All shops of a department. */
export function GeneralShops({ navigation, route }: ScreenProps<'GeneralShops'>) {
  const { shops } = route.params;
  const list = useRef<FlatList<Shop>>(null);
  const [isSearching, setIsSearching] = useState(false);
  const [search, setSearch] = useState('');
  // Undefined means that there are no hits to show, while an empty list of shops means that a
  // search found none. The hits count only as long as among is the very array in the route, so new
  // parameters bring the full list back without an effect to clear the old hits.
  const [found, setFound] = useState<{ among: Shop[]; shops: Shop[] }>();

  // A layout effect runs before the screen is painted, so the header doesn't first appear without
  // its title and icon.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: strings('Shops'),
      headerRight: ({ tintColor }) => (
        <SVG
          source="Search"
          color={tintColor}
          accessibilityLabel={strings('Search')}
          onPress={() => {
            // The effect doesn't run again when isSearching changes, so this handler would go on
            // seeing the old value; the updater form gets the current one.
            setIsSearching((is) => !is);
            setSearch('');
            setFound(undefined);
            // There it appears.
            list.current?.scrollToOffset({ offset: 0 });
          }}
        />
      ),
    });
  }, [navigation]);

  const serachOnData = () =>
    searchInData({ data: shops, searchTxt: search }, (hits) =>
      setFound({ among: shops, shops: hits }),
    );

  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        ref={list}
        items={found?.among === shops ? found.shops : shops}
        header={
          <View style={styles.top}>
            <CustomHeader />
            {isSearching && (
              <SearchBar autoFocus search={search} setSearch={setSearch} onSearch={serachOnData} />
            )}
          </View>
        }
        renderItem={({ item }) => <ShopCardMarket shop={item} style={styles.shop} />}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { gap: 16 },
  content: { gap: 16, paddingBottom: 24 },
  shop: { width: screenWidth - 32, alignSelf: 'center' },
});
