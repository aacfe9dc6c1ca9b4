/*
 * Lists a customer's orders page by page, from an end point that callers may replace, together
 * with collections that may stand among them. useEndPoint loads and keeps the entries, ItemList
 * shows them, and renderOrder draws the orders, while collections get a card of their own.
 */
import { useEffect, useRef, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ItemList } from '../components/lists/ItemList';
import { useEndPoint } from '../components/lists/useEndPoint';
import { useGround } from '../components/useGround';
import { strings } from '../core/localisation/Localization';
import { useOnReturn } from '../core/routing/useOnReturn';
import { useTitle } from '../core/routing/useTitle';
import { CollectionCard } from './CollectionCard';
import { isCollection, OrderEntry, type Order } from './records';

/**
 * Orders and collections may share an id, so the kind goes in front: order 5 is "false5",
 * collection 5 is "true5".
 */
const keyOf = (entry: ReturnType<typeof OrderEntry>) => `${isCollection(entry)}${entry.id}`;

interface OrderListProps {
  title?: string;
  EndPoint?: string;
  /** Without it the list holds them all. */
  status?: 'current' | 'previous';
  readItem?: typeof OrderEntry;
  /**
   * Called for orders alone; a collection doesn't reach it.
   */
  renderOrder: (order: Order) => ReactElement;
  header?: ReactElement;
}

/** The page of what the customer has ordered, the newest first. */
export function OrderList({
  title = strings('Orders'),
  EndPoint = 'user/orders',
  status,
  readItem = OrderEntry,
  renderOrder,
  header,
}: OrderListProps) {
  useTitle(title);
  const orders = useEndPoint(
    { EndPoint, pages: true, getParamters: status && `&status=${status}` },
    { readItem, keyOf },
  );
  // An order may have left those of its status.
  useOnReturn(status ? orders.renew : orders.refresh);

  const list = useRef<FlatList>(null);
  // Changes when another entry comes first, and the list then jumps to its top. Further pages are
  // added behind it and leave the customer's place alone.
  const newest = orders.items[0] && keyOf(orders.items[0]);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [newest]);

  return (
    <View style={useGround()}>
      <ItemList
        {...orders}
        ref={list}
        keyOf={keyOf}
        itemHeight={230}
        header={header}
        onPull={() => orders.reload({ emptied: true })}
        renderItem={({ item }) =>
          isCollection(item) ? <CollectionCard {...item} /> : renderOrder(item)
        }
        contentContainerStyle={styles.orders}
      />
    </View>
  );
}

const styles = StyleSheet.create({ orders: { gap: 12, padding: 16, paddingBottom: 24 } });
