import { useAppSelector } from '../core/store/appStore';
import type { CartState } from '../core/store/cartReducer';
import { DeliveryAddressType } from '../core/store/DeliveryAddressType';
import type { Address } from '../location/records';
import type { DeliveryPoint } from './records';

type Chosen = Pick<CartState, 'selectedAddress' | 'deliveryAddressType'>;

/** Where the order goes that is being made. Both are kept as one, and their ids may be the same. */
export const orderPlace = ({
  selectedAddress,
  deliveryAddressType,
}: Chosen): { address?: Address; point?: DeliveryPoint } =>
  deliveryAddressType === DeliveryAddressType.PickupPoint
    ? { point: selectedAddress }
    : { address: selectedAddress };

/** The same for what is drawn, which other choices for the order don't concern. */
export const useOrderPlace = () =>
  orderPlace({
    selectedAddress: useAppSelector(({ cart }) => cart.selectedAddress),
    deliveryAddressType: useAppSelector(({ cart }) => cart.deliveryAddressType),
  });
