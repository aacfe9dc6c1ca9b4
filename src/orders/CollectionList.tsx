/*
 * Lists orders that it is given and leaves their look to the caller through renderOrder. Each
 * entry holds its own copy of its order, which a later answer from the server replaces without
 * touching the other entries or the list that was passed in.
 */
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { ItemList } from '../components/lists/ItemList';
import { useGround } from '../components/useGround';
import { strings } from '../core/localisation/Localization';
import { useWhileHere } from '../core/requests/server';
import { useOnReturn } from '../core/routing/useOnReturn';
import { useTitle } from '../core/routing/useTitle';
import { getOrder } from './orderRequests';
import type { Order } from './records';

interface CollectionListProps {
  orders: Order[];
  renderOrder: (order: Order) => ReactElement;
}

/** The page of the orders that were placed together. */
export function CollectionList({ orders, renderOrder }: CollectionListProps) {
  useTitle(strings('Orders'));
  return (
    <View style={useGround()}>
      <ItemList
        items={useWhileHere(orders)}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <CollectedOrder order={item} renderOrder={renderOrder} />}
        contentContainerStyle={styles.orders}
      />
    </View>
  );
}

interface CollectedOrderProps extends Pick<CollectionListProps, 'renderOrder'> {
  order: Order;
}

function CollectedOrder({ order, renderOrder }: CollectedOrderProps) {
  // The order from the list counts only at first mounting. Later props do not reach this state;
  // only the answer of getOrder, handed to useOnReturn, does.
  const [present, setPresent] = useState(order);
  useOnReturn(() => getOrder(order.id, ({ data }) => setPresent(data)));
  return renderOrder(present);
}

const styles = StyleSheet.create({ orders: { gap: 12, padding: 16 } });
