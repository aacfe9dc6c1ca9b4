/*
 * Shows what a tab's carts come to and takes the customer from the order button to the next page.
 * A press goes to `completeOrder`; when that calls back, a sacrifice first asks in a popup where
 * to deliver, and the other kinds take the customer's address at once. Both ways meet in `goOn`,
 * which stores the delivery type, lets `_redirectUser` pick the page and navigates there.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { currentCustomer } from '../auth/customer';
import { kindOf } from '../catalogue/departmentKinds';
import type { Department } from '../catalogue/records';
import { openCheckout } from '../checkout/openCheckout';
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { AppSettings } from '../core/AppSettings';
import { strings } from '../core/localisation/Localization';
import type { Navigation } from '../core/routing/routes';
import { dispatch } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { DeliveryAddressType } from '../core/store/DeliveryAddressType';
import { useTotalPrice } from '../core/usePrice';
import { AddressTypePopup } from './AddressTypePopup';
import { cartsIn } from './cartRules';
import { currentCarts } from './carts';
import { _redirectUser } from './checkoutRoad';
import { OrderBar } from './OrderBar';
import { useCompleteOrder } from './useCompleteOrder';

interface CompleteOrderProps {
  tab: Department;
  /**
   * Undefined is passed on as it is, so the bar shows no amount; a total of 0 is still formatted
   * as a price.
   */
  total?: number;
  /** The total is not known at the moment. */
  isChanging: boolean;
}

/** What the carts of a tab come to, and the way from there to the checkout. */
export function CompleteOrder({ tab, total, isChanging }: CompleteOrderProps) {
  const navigation = useNavigation<Navigation>();
  const totalPrice = useTotalPrice();
  // Choosing a place and hiding the popup both reset this, but hiding it navigates nowhere.
  const [isAskingWhere, setIsAskingWhere] = useState(false);
  // Decides two things: whether the popup asks for the place, and that the phone check applies
  // even where the OTP setting is off.
  const isSacrifice = kindOf(tab) === 'sacrifice';

  const goOn = (deliveredTo: DeliveryAddressType) => {
    setIsAskingWhere(false);
    dispatch({ type: CartActionTypes.SET_DELIVERY_ADDRESS_TYPE, data: deliveredTo });
    // Read from the store now and not during rendering, as are the carts below, because both may
    // have changed while the customer waited or chose.
    const customer = currentCustomer();
    // With OTP off, an unverified customer goes from the tab of all straight to 'Checkout', but
    // from a sacrifice to an address to 'ConfirmPhoneNumber'.
    const page = _redirectUser({
      customer,
      department: tab,
      deliveredTo,
      isPhoneChecked: isSacrifice || AppSettings.getAllowOTP(),
    });
    const params = {
      seletctedDepartmentcartItems: cartsIn(tab, currentCarts()),
      department: tab,
      profileData: customer,
    };
    // Only the checkout also needs the selected address. The cast below makes 'Gift' stand for the
    // other pages, so the compiler won't notice if one of them comes to need different parameters.
    if (page === 'Checkout') openCheckout(navigation, params, AppSettings.getSelectedAddress());
    // The pages before it all take the same.
    else navigation.navigate(page as 'Gift', params);
  };

  const { completeOrder, isWaiting, notice } = useCompleteOrder(tab, () => {
    if (isSacrifice) setIsAskingWhere(true);
    else goOn(DeliveryAddressType.UserAddress);
  });

  return (
    <OrderBar
      title={strings('price')}
      total={total === undefined ? undefined : totalPrice(total)}
      isChanging={isChanging}
    >
      <PrimaryButton
        title={strings('Complete the order')}
        loading={isWaiting}
        onPress={completeOrder}
      />
      {notice}
      <AddressTypePopup
        isVisible={isAskingWhere}
        onSelect={goOn}
        onHide={() => setIsAskingWhere(false)}
      />
    </OrderBar>
  );
}
