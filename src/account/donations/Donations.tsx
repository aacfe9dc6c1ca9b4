/*
 * Lists sample charities under department tabs and reports the tapped one through onDonate,
 * leaving it to the caller where that leads. The search button sits in the navigation header,
 * outside this component's own tree, so an effect installs it and it reaches back through a state
 * setter. The page also provides the empty cart bar that DonationPage shares.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DepartmentTabs } from '../../catalogue/DepartmentTabs';
import { NoItemsInCard } from '../../components/cards/NoItemsInCard';
import type { Tab } from '../../components/choices/TabRow';
import { SearchBar } from '../../components/fields/SearchBar';
import { SVG } from '../../components/icons/SVG';
import { strings } from '../../core/localisation/Localization';
import { useTitle } from '../../core/routing/useTitle';
import { AccountPage } from '../AccountPage';
import { DonateCard2 } from './DonateCard2';
import { sampleCharity, sampleDepartments, type Charity } from './samples';

/** The charities, as they would be shown; no server has any yet. */
export function Donations({ onDonate }: { onDonate: (charity: Charity) => void }) {
  const navigation = useNavigation();
  const [isSearching, setIsSearching] = useState(false);
  // Kept here and not in the bar, so the text survives when the bar is hidden and shown again.
  const [search, setSearch] = useState('');
  const [department, setDepartment] = useState<Tab>();
  useTitle(strings('Donation'));
  // The header button is set once per navigation object, before the screen is painted. Its handler
  // therefore has to flip the state through the updater: reading isSearching directly would keep
  // seeing the first value, false, and a second tap could not hide the bar.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <SVG
          source="Search"
          accessibilityLabel={strings('Search')}
          onPress={() => setIsSearching((was) => !was)}
        />
      ),
    });
  }, [navigation]);

  return (
    <View style={styles.page}>
      <AccountPage
        top={
          <>
            {isSearching && (
              <SearchBar search={search} setSearch={setSearch} style={styles.search} />
            )}
            <DepartmentTabs
              data={sampleDepartments}
              choosenCard={department}
              onChooseCard={setDepartment}
            />
          </>
        }
      >
        {sampleDepartments.map(({ id }) => (
          <DonateCard2 key={id} {...sampleCharity} onPress={() => onDonate(sampleCharity)} />
        ))}
      </AccountPage>
      <EmptyCartBar />
    </View>
  );
}

/**
 * The count is a constant 0, as no cart is read here.
 */
export const EmptyCartBar = () => (
  <NoItemsInCard
    numberOfItems={0}
    title="لا يوجد اى منتجات فى السلة"
    style={{ marginVertical: 12 }}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 }, search: { paddingVertical: 12 } });
