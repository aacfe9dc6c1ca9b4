/*
 * Shows the customer's current orders in a list that loads them page by page from the server, with
 * the heading handed to the list rather than placed above it. The outer view's flex bounds the
 * list's height, so that it can scroll.
 */
import { StyleSheet, View } from 'react-native';

import { HeaderText1 } from '../../../src/components/headers/HeaderTexts';
import { List } from '../../../src/components/lists/List';
import { Text } from '../../../src/components/Text';
import { strings } from '../../../src/core/localisation/Localization';

/**
 * Only the id is declared, as a row shows nothing else.
 */
interface Order {
  id: number;
}

/** A list with a header that scrolls with it, as most screens have it. */
export const PagedList = () => (
  <View style={styles.screen}>
    <List<Order>
      header={<HeaderText1 text={strings('Orders')} />}
      EndPoint="user/orders"
      pages
      getParamters="&status=current"
      renderItem={({ item }) => (
        <View style={styles.row}>
          <Text>Order {item.id}</Text>
        </View>
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  row: { height: 120, justifyContent: 'center', paddingHorizontal: 16, borderBottomWidth: 1 },
});
