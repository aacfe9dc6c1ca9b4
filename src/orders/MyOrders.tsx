import { OrderCard } from './OrderCard';
import { OrderList } from './OrderList';

/** All that the customer has ordered in the meat section. */
export const MyOrders = () => (
  <OrderList renderOrder={(order) => <OrderCard order={order} showsName showsCount />} />
);
