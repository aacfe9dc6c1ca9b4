import { StyleSheet, View } from 'react-native';

import { List } from '../../../src/components/lists/List';
import { Text } from '../../../src/components/Text';

interface Order {
  id: number;
}

export const PagedList = () => (
  <List<Order>
    EndPoint="user/orders"
    pages
    getParamters="&status=current"
    style={styles.list}
    renderItem={({ item }) => (
      <View style={styles.row}>
        <Text>Order {item.id}</Text>
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  list: { height: 844 },
  row: { height: 120, justifyContent: 'center', paddingHorizontal: 16, borderBottomWidth: 1 },
});
