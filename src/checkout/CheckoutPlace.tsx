/*
 * Shows the place an order goes to, be it a gift address, a pickup point or the customer's own
 * address, and drops an own address that is no longer saved.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useOrderPlace } from '../cart/orderPlace';
import type { Department } from '../catalogue/records';
import type { Navigation } from '../core/routing/routes';
import { dispatch } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import type { Address } from '../location/records';
import { useOwnAddresses } from '../location/useOwnAddresses';
import { NoAddress } from './NoAddress';
import { SelectedAddress } from './SelectedAddress';
import { SelectedGiftAddress } from './SelectedGiftAddress';
import { SelectedPickupPoint } from './SelectedPickupPoint';

interface CheckoutPlaceProps {
  department: Department;
  /** Where the recipient of a gift lives. */
  giftAddress?: Address;
}

/** Where the order goes. An address of the customer's own can be changed here. */
export function CheckoutPlace({ department, giftAddress }: CheckoutPlaceProps) {
  const { navigate } = useNavigation<Navigation>();
  const { address, point } = useOrderPlace();
  // Only for an own address are the saved ones asked for.
  const isOwn = !point && !giftAddress && !address?.is_gift;
  const { data: saved } = useOwnAddresses({ isAsked: isOwn });

  // Does nothing while the list is on its way. With saved ids 3 and 4, a chosen address 9 is gone
  // and is cleared in the store; an empty list clears it as well.
  const checkAddress = useEffectEvent(() => {
    const isGone = isOwn && saved?.every(({ id }) => id !== address?.id);
    if (isGone) dispatch({ type: CartActionTypes.SET_ADDRESS });
  });
  // Runs when the list changes. The effect event reads the latest address without making a new
  // choice of address a reason to check again.
  useEffect(() => checkAddress(), [saved]);

  const openAddresses = () => navigate('SavedAddresses', { type: 'Checkout', department });

  // The order decides: a gift address wins over a pickup point, and that over the stored address.
  if (giftAddress) return <SelectedGiftAddress address={giftAddress} />;
  if (point) return <SelectedPickupPoint point={point} />;
  if (address) return <SelectedAddress address={address} onPress={openAddresses} />;
  return <NoAddress onPress={openAddresses} />;
}
