/*
 * Frames the page of one order: it loads the order by its id, sets the title, and puts what the
 * caller draws into a scrolling column.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Loaded } from '../components/lists/Loaded';
import { useGround } from '../components/useGround';
import { strings } from '../core/localisation/Localization';
import { useTitle } from '../core/routing/useTitle';
import type { Order } from './records';
import { useOrder } from './useOrder';

interface OrderPageProps {
  orderId: number | string;
  /**
   * Called inside Loaded, with an order that is there, so it needs no case for a missing one.
   */
  children: (order: Order) => ReactNode;
}

/** The page of one order, as it is now. */
export function OrderPage({ orderId, children }: OrderPageProps) {
  const { goBack } = useNavigation();
  const order = useOrder(orderId);
  useTitle(strings('Order details'));

  return (
    <View style={useGround()}>
      <Loaded answer={order} onBack={goBack}>
        {(data) => <ScrollView contentContainerStyle={styles.page}>{children(data)}</ScrollView>}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, padding: 16 } });
