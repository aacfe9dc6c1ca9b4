import { dispatch, store } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { DeliveryAddressType } from '../core/store/DeliveryAddressType';
import type { Address } from './records';

/** An order that is being made goes to its address as it is now, or to none once it is deleted. */
export function followOrderAddress(id: number, data?: Address) {
  const { selectedAddress, deliveryAddressType } = store.getState().cart;
  // A pick-up point may have the same id.
  const isAddress = deliveryAddressType === DeliveryAddressType.UserAddress;
  if (isAddress && selectedAddress?.id === id) {
    dispatch({ type: CartActionTypes.SET_ADDRESS, data });
  }
}
