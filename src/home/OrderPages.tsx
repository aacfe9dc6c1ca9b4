/*
 * Lays orders out in a horizontal list and leaves the look of each one to the caller's
 * renderOrder.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { ItemList } from '../components/lists/ItemList';
import { screenWidth } from '../core/theme/sizing';
import type { Order } from '../orders/records';

interface OrderPagesProps {
  data: Order[];
  renderOrder: (order: Order) => ReactElement;
}

/** Orders side by side, one a page. */
export const OrderPages = ({ data, renderOrder }: OrderPagesProps) => (
  <ItemList
    horizontal
    items={data}
    renderItem={({ item }) => <View style={styles.page}>{renderOrder(item)}</View>}
  />
);

/**
 * The padding lies inside the width: on a screen 390 wide a page takes all 390 and its order 358.
 */
const styles = StyleSheet.create({
  page: { width: screenWidth, paddingVertical: 5, paddingHorizontal: 16 },
});
