/*
 * Lists the customer's orders under two tabs. The chosen tab's status is the only state: pressing
 * a tab changes it, and the new value goes to the order list as its filter and back to the tabs as
 * their checked mark.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PrimaryDepartmanetCardBlue } from '../../components/choices/PrimaryDepartmanetCard';
import { strings } from '../../core/localisation/Localization';
import { OrderList } from '../../orders/OrderList';
import { SingleOrder } from '../../orders/records';
import { ReorderCardDarvo } from './ReorderCardDarvo';

/**
 * The constant assertion keeps the statuses as literal types, from which the state's type is
 * derived.
 */
const tabs = [
  { title: strings('My current requests'), status: 'current' },
  { title: strings('my previous requests'), status: 'previous' },
] as const;

/** What the customer has ordered in the market, by whether it is still to come. */
export function Reservations() {
  // Starts on the current orders. A tab added above widens this type by itself.
  const [chosen, setChosen] = useState<(typeof tabs)[number]['status']>('current');
  return (
    <OrderList
      status={chosen}
      readItem={SingleOrder}
      renderOrder={(order) => <ReorderCardDarvo noReorderButton order={order} />}
      header={
        <View style={styles.tabs}>
          {tabs.map(({ title, status }) => (
            <PrimaryDepartmanetCardBlue
              key={status}
              title={title}
              checked={status === chosen}
              onPress={() => setChosen(status)}
              style={styles.tab}
            />
          ))}
        </View>
      }
    />
  );
}

/**
 * Equal flex gives both tabs the same share of the row.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: 12 },
  tab: { flex: 1 },
});
