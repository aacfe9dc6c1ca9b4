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
  /** Left out where the search always shows. */
  hidesSearch?: boolean;
  /** Stands beside the search. */
  beside?: ReactNode;
  /** Leads back, in place of the usual line. */
  bar?: ReactNode;
}

/** What every department of the market begins with: its band, the way back and the search. */
export function DepartmentTop({ hidesSearch, beside, bar, ...searchBar }: DepartmentTopProps) {
  const { goBack } = useNavigation();
  return (
    <View style={styles.top}>
      <StatusBar style="dark" />
      <CustomHeader />
      {bar ?? <BackTitle title={strings('Back')} onPress={goBack} />}
      {!hidesSearch && (
        <View style={styles.row}>
          <SearchBar {...searchBar} autoFocus={hidesSearch === false} style={styles.search} />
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
