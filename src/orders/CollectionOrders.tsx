import { StyleSheet, View } from 'react-native';

import { ItemList } from '../components/lists/ItemList';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { defultStyles } from '../core/theme/Theme';
import { useTitle } from '../core/useTitle';
import { OrderCard } from './OrderCard';

/** The orders that were placed together. */
export function CollectionOrders({ route }: ScreenProps<'CollectionOrders'>) {
  useTitle(strings('Orders'));
  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        items={route.params.orders}
        renderItem={({ item }) => <OrderCard order={item} showsCount />}
        contentContainerStyle={styles.orders}
      />
    </View>
  );
}

const styles = StyleSheet.create({ orders: { gap: 12, padding: 16 } });
