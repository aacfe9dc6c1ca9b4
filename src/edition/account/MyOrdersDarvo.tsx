import { OrderList } from '../../orders/OrderList';
import { ReorderCardDarvo } from './ReorderCardDarvo';

/** What is still to come from the market. */
export const MyOrdersDarvo = () => (
  <OrderList
    status="current"
    renderOrder={(order) => <ReorderCardDarvo noReorderButton order={order} />}
  />
);
