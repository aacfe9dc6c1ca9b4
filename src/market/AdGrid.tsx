/*
 * Draws the state of useAds as a two-column list of cards. The caller owns that state, and pulling
 * the list asks it to reload with emptied set.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { ItemList } from '../components/lists/ItemList';
import { screenWidth } from '../core/theme/sizing';
import { defultStyles } from '../core/theme/Theme';
import { AdCard } from './AdCard';
import type { useAds } from './useAds';

interface AdGridProps {
  ads: ReturnType<typeof useAds>;
  header: ReactElement;
  /** Called once the owner of an ad has marked it sold or removed it. */
  onDoneAction: () => void;
}

/** A page of ads in two columns. */
export const AdGrid = ({ ads, header, onDoneAction }: AdGridProps) => (
  <View style={defultStyles.containerNew}>
    <ItemList
      {...ads}
      numColumns={2}
      renderItem={({ item }) => (
        <AdCard ad={item} onDoneAction={onDoneAction} style={styles.card} />
      )}
      header={header}
      onPull={() => ads.reload({ emptied: true })}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.content}
      mainViewStyle={styles.list}
    />
  </View>
);

/**
 * A row has 16 at either side and 16 between its cards, 48 in all: a screen 390 wide leaves (390 -
 * 48) / 2 = 171 for each. The 48 has to follow any change of these spaces.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { gap: 16 },
  row: { gap: 16, paddingHorizontal: 16 },
  card: { width: (screenWidth - 48) / 2 },
});
