/*
 * Fills List with a thousand rows of a picture, a name and a fixed price, to show how it behaves
 * at that length.
 */
import { StyleSheet, View } from 'react-native';

import { List } from '../../../src/components/lists/List';
import { Picture } from '../../../src/components/Picture';
import { Text } from '../../../src/components/Text';

const pictures = ['sheep', 'sheepMarket', 'cowMarket', 'camelMarket', 'sheep2Market'];

/**
 * The number after the question mark gives every row its own address although only five pictures
 * exist. Index 7 gives "Product 8" and, as 7 % 5 = 2, /pictures/cowMarket.png?7. Built once, so
 * List gets the same array on each render.
 */
const rows = Array.from({ length: 1000 }, (_, index) => ({
  name: `Product ${index + 1}`,
  picture: `/pictures/${pictures[index % pictures.length]}.png?${index}`,
}));

/** As many products as the longest lists hold, each with a picture of its own. */
export const LongList = () => (
  <List
    data={rows}
    renderItem={({ item }) => (
      <View style={styles.row}>
        <Picture uri={item.picture} style={styles.picture} contentFit="contain" />
        <View>
          <Text style={styles.name}>{item.name}</Text>
          <Text>900 AED</Text>
        </View>
      </View>
    )}
    contentContainerStyle={styles.rows}
  />
);

const styles = StyleSheet.create({
  rows: { gap: 16 },
  row: { flexDirection: 'row', gap: 16, padding: 8 },
  picture: { width: 80, height: 80, borderRadius: 8, backgroundColor: '#F3F3F3' },
  name: { fontSize: 16 },
});
