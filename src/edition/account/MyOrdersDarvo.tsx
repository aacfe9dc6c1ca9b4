import { OrderList } from '../../orders/OrderList';
import { ReorderCardDarvo } from './ReorderCardDarvo';

/** All that the customer has ordered in the market. */
export const MyOrdersDarvo = () => (
  <OrderList renderOrder={(order) => <ReorderCardDarvo noReorderButton order={order} />} />
);
