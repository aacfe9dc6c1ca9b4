import { orderPlace } from '../cart/orderPlace';
import { dispatch, store } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import type { Address } from './records';

/** An order that is being made goes to its address as it is now, or to none once it is deleted. */
export function followOrderAddress(id: number, data?: Address) {
  if (orderPlace(store.getState().cart).address?.id === id) {
    dispatch({ type: CartActionTypes.SET_ADDRESS, data });
  }
}
