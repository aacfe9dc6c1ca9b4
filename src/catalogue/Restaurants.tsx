/*
 * Shows tabs, a row of shop cards and the same shops again as a column, with a cart bar fixed over
 * the end of the page. The search and filter icons live in the navigator's header, outside this
 * component's own tree, and reach its state through the handlers set in the effect. The chosen tab
 * decides how the column is headed.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NoItemsInCard } from '../components/cards/NoItemsInCard';
import type { Tab } from '../components/choices/TabRow';
import { SearchBar } from '../components/fields/SearchBar';
import { SectionHeader } from '../components/headers/SectionHeader';
import { SVG } from '../components/icons/SVG';
import { CardRow } from '../components/lists/CardRow';
import { strings } from '../core/localisation/Localization';
import type { Navigation } from '../core/routing/routes';
import { defultStyles } from '../core/theme/Theme';
import { kindOf } from './departmentKinds';
import { DepartmentTabs } from './DepartmentTabs';
import { sampleItems, sampleRestaurant } from './samples';
import { ShopCard } from './ShopCard';

interface RestaurantsProps {
  navigation: Navigation;
  route: { params?: { departmentName?: string } };
}

/**
 * `DepartmentTabs` wants `name` where the samples have `title`. Built once outside the component,
 * the array stays the same between renders.
 */
const tabs = sampleItems.map(({ id, title }) => ({ id, name: title }));
/**
 * Serves as the number of cards and as their keys; each card draws the same `sampleRestaurant`.
 */
const restaurants = [1, 2, 3, 4];

/** The restaurants or charities of a department, with samples in their place. No route opens it yet. */
export function Restaurants({ navigation, route }: RestaurantsProps) {
  const title = route.params?.departmentName;
  const { bottom } = useSafeAreaInsets();
  const [isSearching, setIsSearching] = useState(false);
  // Kept here and not in the bar, so the text is still there when the bar is hidden and shown
  // again.
  const [search, setSearch] = useState('');
  // Undefined until a tab is pressed; `kindOf` is asked with that too.
  const [tab, setTab] = useState<Tab>();
  const isDonation = kindOf(tab) === 'donation';

  // A layout effect runs before the screen is painted, so the header does not first appear without
  // its title and icons.
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      // This is built anew just when `navigation` or `title` changes. The search icon therefore
      // flips the state through a function: `!isSearching` would keep the value of the render that
      // made the handler, and a second press would not close the bar.
      headerRight: () => (
        <View style={styles.icons}>
          <SVG
            source="Search"
            accessibilityLabel={strings('Search')}
            onPress={() => setIsSearching((is) => !is)}
          />
          <SVG
            source="Filter"
            accessibilityLabel={strings('Filter')}
            onPress={() => navigation.navigate('CartFilter')}
          />
        </View>
      ),
    });
  }, [navigation, title]);

  // With "handled", a tap on a card works while the keyboard is open instead of merely closing it.
  // The cart bar stands outside the scroll view and stays in place, 16 above the safe area: with
  // an inset of 34 it sits 50 from the bottom.
  return (
    <View style={defultStyles.container}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {isSearching && <SearchBar search={search} setSearch={setSearch} />}
        <DepartmentTabs data={tabs} choosenCard={tab} onChooseCard={setTab} />
        <CardRow
          title="خصم 20%"
          data={restaurants}
          renderItem={() => <ShopCard shop={sampleRestaurant} />}
        />
        <SectionHeader
          title={strings(isDonation ? 'All Charities' : 'All restaurants')}
          style={styles.inset}
        />
        <View style={styles.cards}>
          {restaurants.map((key) => (
            <ShopCard key={key} shop={sampleRestaurant} style={styles.wide} />
          ))}
        </View>
      </ScrollView>
      <NoItemsInCard
        numberOfItems={0}
        title="لا يوجد اى منتجات فى السلة"
        style={[styles.cart, { bottom: bottom + 16 }]}
      />
    </View>
  );
}

/**
 * `inset` and `cards` share the side distance of 16, so the heading lines up with the cards below
 * it.
 */
const styles = StyleSheet.create({
  // Far enough apart for a finger.
  icons: { flexDirection: 'row', gap: 24 },
  // The last card can be scrolled free of the cart's bar.
  content: { gap: 12, paddingTop: 12, paddingBottom: 110 },
  inset: { marginHorizontal: 16 },
  cards: { gap: 12, paddingHorizontal: 16 },
  wide: { width: 'auto' },
  cart: { position: 'absolute' },
});
