import { OrderList } from '../../orders/OrderList';
import { MarketOrderEntry } from '../../orders/records';
import { ReorderCardDarvo } from './ReorderCardDarvo';

/** All that the customer has ordered in the market. */
export const MyOrdersDarvo = () => (
  <OrderList
    readItem={MarketOrderEntry}
    renderOrder={(order) => <ReorderCardDarvo noReorderButton order={order} />}
  />
);
