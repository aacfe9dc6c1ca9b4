import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SectionTitle } from '../components/headers/SectionTitle';
import { ItemList } from '../components/lists/ItemList';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/pages';
import { screenWidth } from '../core/theme/sizing';
import { OrderCard } from '../orders/OrderCard';
import type { Order } from '../orders/records';
import { ReorderButton } from '../orders/ReorderButton';

/** The customer's last orders, one a page. */
export function ReorderSection({ data }: { data: Order[] }) {
  const { navigate } = useNavigation();
  if (!data.length) return null;

  return (
    <>
      <SectionTitle
        title={strings("Want to order a product you've ordered before?")}
        subTitle={strings('your previous requests')}
        onPress={() => navigate(...pages().orders())}
        style={styles.heading}
      />
      <ItemList
        horizontal
        items={data}
        renderItem={({ item }) => (
          <View style={styles.page}>
            <OrderCard order={item} showsTime>
              <ReorderButton orderId={item.id} />
            </OrderCard>
          </View>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginVertical: 8, marginHorizontal: 16 },
  page: { width: screenWidth, paddingVertical: 5, paddingHorizontal: 16 },
});
