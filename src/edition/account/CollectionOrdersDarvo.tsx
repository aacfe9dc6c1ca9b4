/*
 * Lists the orders passed in the route, each as a card without its button for ordering again.
 */
import type { ScreenProps } from '../../core/routing/routes';
import { CollectionList } from '../../orders/CollectionList';
import { ReorderCardDarvo } from './ReorderCardDarvo';

export const CollectionOrdersDarvo = ({ route }: ScreenProps<'CollectionOrdersDarvo'>) => (
  <CollectionList
    orders={route.params.orders}
    renderOrder={(order) => <ReorderCardDarvo noReorderButton order={order} />}
  />
);
