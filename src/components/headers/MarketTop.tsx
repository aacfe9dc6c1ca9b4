import { useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { SearchBar } from '../fields/SearchBar';
import { BackTitle } from './BackTitle';
import { CustomHeader } from './CustomHeader';

interface MarketTopProps {
  search: string;
  setSearch: (text: string) => void;
  onSearch: () => void;
  /** Whether the customer has asked for the search; left out where it always shows. */
  isSearching?: boolean;
  /** Stands beside the search. */
  beside?: ReactNode;
  /** Leads back, in place of the usual line. */
  bar?: ReactNode;
}

/** What departments and shops of the market begin with: the band, the way back and the search. */
export function MarketTop({ isSearching, beside, bar, ...searchBar }: MarketTopProps) {
  const { goBack } = useNavigation();
  return (
    <View style={styles.top}>
      <StatusBar style="dark" />
      <CustomHeader />
      {bar ?? <BackTitle title={strings('Back')} onPress={goBack} />}
      {isSearching !== false && (
        <View style={styles.row}>
          <SearchBar {...searchBar} autoFocus={isSearching} style={styles.search} />
          {beside && <View style={styles.beside}>{beside}</View>}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  search: { flex: 1 },
  beside: { marginEnd: 16 },
});
