import { strings } from '../../core/localisation/Localization';
import { OrderList } from '../../orders/OrderList';
import { ReorderCardDarvo } from './ReorderCardDarvo';

/** What the customer can order from the market again. */
export const ReOrderListDarvo = () => (
  <OrderList
    title={strings('your previous requests')}
    EndPoint="user/repeat-order/list"
    renderOrder={(order) => (
      <ReorderCardDarvo order={order} orderCount={order.details[0]?.quantity} />
    )}
  />
);
