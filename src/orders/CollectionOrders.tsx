/*
 * Feeds the shared list with the orders from the route and draws each as an OrderCard.
 */
import type { ScreenProps } from '../core/routing/routes';
import { CollectionList } from './CollectionList';
import { OrderCard } from './OrderCard';

export const CollectionOrders = ({ route }: ScreenProps<'CollectionOrders'>) => (
  <CollectionList
    orders={route.params.orders}
    renderOrder={(order) => <OrderCard order={order} showsCount />}
  />
);
