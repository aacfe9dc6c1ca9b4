import type { DeliveryPoint } from '../cart/records';
import type { Navigation, Routes } from '../core/routes';
import { dispatch } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import type { Address } from '../location/records';

/** Opens the checkout for these carts. Nothing counts there that was chosen for an earlier one. */
export function openCheckout(
  { navigate }: Pick<Navigation, 'navigate'>,
  params: Routes['Checkout'],
  place?: Address | DeliveryPoint,
) {
  dispatch({ type: CartActionTypes.CLEAR_DATA });
  if (place) dispatch({ type: CartActionTypes.SET_ADDRESS, data: place });
  navigate('Checkout', params);
}
