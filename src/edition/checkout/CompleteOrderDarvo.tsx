/*
 * Shows the total of a tab and leads from its button into the checkout. A press goes through the
 * shared hook for completing an order, which supplies the waiting state and the notice shown here.
 * Its callback gathers the carts and the customer, lets the redirect rule name the page, and opens
 * it with these as parameters.
 */
import { useNavigation } from '@react-navigation/native';

import { currentCustomer } from '../../auth/customer';
import { cartsIn } from '../../cart/cartRules';
import { currentCarts } from '../../cart/carts';
import { _redirectUserDarvo } from '../../cart/checkoutRoad';
import { OrderBar } from '../../cart/OrderBar';
import { useCompleteOrder } from '../../cart/useCompleteOrder';
import type { Department } from '../../catalogue/records';
import { openCheckout } from '../../checkout/openCheckout';
import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import { AppSettings } from '../../core/AppSettings';
import { strings } from '../../core/localisation/Localization';
import type { Navigation } from '../../core/routing/routes';
import { usePrice } from '../../core/usePrice';

interface CompleteOrderDarvoProps {
  tab: Department;
  /**
   * Undefined is passed on as it is and not formatted, so an unknown total does not read as a
   * price of 0.
   */
  total?: number;
  /** The total is not known at the moment. */
  isChanging: boolean;
}

/** What the carts of a tab come to, and the way from there to the order. */
export function CompleteOrderDarvo({ tab, total, isChanging }: CompleteOrderDarvoProps) {
  const navigation = useNavigation<Navigation>();
  const price = usePrice();

  // Carts and customer are read when the callback runs, not when the bar is rendered, so changes
  // made in between are counted.
  const { completeOrder, isWaiting, notice } = useCompleteOrder(tab, () => {
    const carts = cartsIn(tab, currentCarts());
    const customer = currentCustomer();
    const params = { seletctedDepartmentcartItems: carts, department: tab, profileData: customer };
    const page = _redirectUserDarvo({ customer, department: tab, carts });
    // Confirming the number comes before the checkout proper, so this page is opened directly and
    // no address is looked up.
    if (page === 'ConfirmPhoneNumber') return navigation.navigate(page, params);
    // What is not delivered goes to no address.
    const isDelivered = page !== 'ReviewAndPayDarvo';
    const address = isDelivered ? AppSettings.getSelectedAddress() : undefined;
    openCheckout(navigation, params, address, page);
  });

  return (
    <OrderBar
      title={strings('Total')}
      total={total === undefined ? undefined : price(total)}
      isChanging={isChanging}
    >
      <CustomButtonDarvo
        title={strings('Complete the order')}
        loading={isWaiting}
        onPress={completeOrder}
        style={{ alignSelf: 'stretch', width: 'auto' }}
      />
      {notice}
    </OrderBar>
  );
}
