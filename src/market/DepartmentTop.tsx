import { useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchBar } from '../components/fields/SearchBar';
import { BackTitle } from '../components/headers/BackTitle';
import { CustomHeader } from '../components/headers/CustomHeader';
import { strings } from '../core/localisation/Localization';

interface DepartmentTopProps {
  search: string;
  setSearch: (text: string) => void;
  onSearch: () => void;
  /** Stands beside the search. */
  beside?: ReactNode;
}

/** What every department of the market begins with: its band, the way back and the search. */
export function DepartmentTop({ beside, ...searchBar }: DepartmentTopProps) {
  const { goBack } = useNavigation();
  return (
    <View style={styles.top}>
      <StatusBar style="dark" />
      <CustomHeader />
      <BackTitle title={strings('Back')} onPress={goBack} />
      <View style={styles.row}>
        <SearchBar {...searchBar} style={styles.search} />
        {beside && <View style={styles.beside}>{beside}</View>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  search: { flex: 1 },
  beside: { marginEnd: 16 },
});
