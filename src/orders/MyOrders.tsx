import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ItemList } from '../components/lists/ItemList';
import { useEndPoint } from '../components/lists/useEndPoint';
import { strings } from '../core/localisation/Localization';
import { defultStyles } from '../core/theme/Theme';
import { useOnReturn } from '../core/useOnReturn';
import { useTitle } from '../core/useTitle';
import { CollectionCard } from './CollectionCard';
import { OrderCard } from './OrderCard';
import { isCollection, OrderEntry } from './records';

const keyOf = (entry: ReturnType<typeof OrderEntry>) => `${isCollection(entry)}${entry.id}`;

/** All that the customer has ordered, the newest first. */
export function MyOrders() {
  useTitle(strings('Orders'));
  const orders = useEndPoint(
    { EndPoint: 'user/orders', pages: true },
    { readItem: OrderEntry, keyOf },
  );
  useOnReturn(orders.refresh);

  const list = useRef<FlatList>(null);
  const newest = orders.items[0] && keyOf(orders.items[0]);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [newest]);

  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        {...orders}
        ref={list}
        keyOf={keyOf}
        itemHeight={230}
        onPull={() => orders.reload({ emptied: true })}
        renderItem={({ item }) =>
          isCollection(item) ? (
            <CollectionCard {...item} />
          ) : (
            <OrderCard order={item} showsName showsCount />
          )
        }
        contentContainerStyle={styles.orders}
      />
    </View>
  );
}

const styles = StyleSheet.create({ orders: { gap: 12, padding: 16, paddingBottom: 24 } });
