/*
 * Offers the last orders again, as a titled row of cards that each carry a button to reorder. The
 * title leads to the full list of orders.
 */
import { useNavigation } from '@react-navigation/native';

import { SectionTitle } from '../components/headers/SectionTitle';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import { OrderCard } from '../orders/OrderCard';
import type { Order } from '../orders/records';
import { ReorderButton } from '../orders/ReorderButton';
import { OrderPages } from './OrderPages';

/** The customer's last orders. */
export function ReorderSection({ data }: { data: Order[] }) {
  const { navigate } = useNavigation();
  // Without orders the title goes too. The return stands after useNavigation, since hooks must run
  // in the same order on every render.
  if (!data.length) return null;

  return (
    <>
      <SectionTitle
        title={strings("Want to order a product you've ordered before?")}
        subTitle={strings('your previous requests')}
        onPress={() => navigate(...pages().orders())}
        style={{ marginVertical: 8, marginHorizontal: 16 }}
      />
      <OrderPages
        data={data}
        renderOrder={(order) => (
          <OrderCard order={order} showsTime>
            <ReorderButton orderId={order.id} />
          </OrderCard>
        )}
      />
    </>
  );
}
