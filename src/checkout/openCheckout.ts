import type { DeliveryPoint } from '../cart/records';
import type { Navigation, Routes } from '../core/routing/routes';
import { dispatch } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import type { Address } from '../location/records';

/** Where a checkout can begin. */
type CheckoutPage =
  'Checkout' | 'Delivery' | 'DeliveryDarvo' | 'DeliveryClinic' | 'ReviewAndPayDarvo';

/** Opens the checkout for these carts. Nothing counts there that was chosen for an earlier one. */
export function openCheckout(
  { getState, navigate }: Pick<Navigation, 'getState' | 'navigate'>,
  params: Routes['Checkout'],
  place?: Address | DeliveryPoint,
  page: CheckoutPage = 'Checkout',
) {
  dispatch({ type: CartActionTypes.CLEAR_DATA, stack: getState().key });
  if (place) dispatch({ type: CartActionTypes.SET_ADDRESS, data: place });
  navigate(page, params);
}
