import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ItemList } from '../components/lists/ItemList';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { useWhileHere } from '../core/server';
import { defultStyles } from '../core/theme/Theme';
import { useOnReturn } from '../core/useOnReturn';
import { useTitle } from '../core/useTitle';
import { OrderCard } from './OrderCard';
import { getOrder } from './orderRequests';
import type { Order } from './records';

/** The orders that were placed together. */
export function CollectionOrders({ route }: ScreenProps<'CollectionOrders'>) {
  useTitle(strings('Orders'));
  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        items={useWhileHere(route.params.orders)}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <CollectedOrder order={item} />}
        contentContainerStyle={styles.orders}
      />
    </View>
  );
}

function CollectedOrder({ order }: { order: Order }) {
  const [present, setPresent] = useState(order);
  useOnReturn(() => getOrder(order.id, ({ data }) => setPresent(data)));
  return <OrderCard order={present} showsCount />;
}

const styles = StyleSheet.create({ orders: { gap: 12, padding: 16 } });
