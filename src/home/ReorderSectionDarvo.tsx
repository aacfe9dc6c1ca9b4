/*
 * Shows the last orders of the market under a heading that leads to all of them, while a press on
 * a card opens that order. The count on a card is the quantity of the order's first detail, and
 * undefined if it has no details.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SectionHeaderMarket } from '../components/headers/SectionHeaderMarket';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import { darvoMyColors } from '../core/theme/Theme';
import { ReorderCardDarvo } from '../edition/account/ReorderCardDarvo';
import type { Order } from '../orders/records';
import { OrderPages } from './OrderPages';

/** The customer's last orders in the market. They open in the account, with its first page below them. */
export function ReorderSectionDarvo({ data }: { data: Order[] }) {
  const { navigate } = useNavigation();
  // An empty list leaves out the heading and the coloured section as well.
  if (!data.length) return null;

  // With initial: false the profile navigator puts its own first screen below the order, so going
  // back leads there. Otherwise the order could become the only screen in that stack.
  const open = (orderId: number) =>
    navigate('profile', { screen: 'OrderDetailsDarvo', params: { orderId }, initial: false });

  return (
    <View style={styles.section}>
      <SectionHeaderMarket
        TopBorder
        isAll
        title={strings("Want to order a product you've ordered before?")}
        subTitle={strings('your previous requests')}
        onPress={() => navigate(...pages().orders())}
        style={styles.heading}
      />
      <OrderPages
        data={data}
        renderOrder={(order) => (
          <ReorderCardDarvo
            order={order}
            orderCount={order.details[0]?.quantity}
            showsTime
            onPress={() => open(order.id)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginVertical: 8, backgroundColor: darvoMyColors.gray1 },
  heading: { marginVertical: 8, marginHorizontal: 16 },
});
