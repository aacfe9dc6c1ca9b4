import { useEffect } from 'react';

import { AppSettings } from '../core/AppSettings';
import { useAnswer } from '../core/requests/useAnswer';
import { useOnReturn } from '../core/routing/useOnReturn';
import { getAddresses } from './addressRequests';
import { dropAddress } from './dropAddress';
import { followOrderAddress } from './followOrderAddress';
import { moveTo } from './moveTo';
import type { Address } from './records';
import { isElsewhere } from './servedPlace';

/** The customer's addresses, once. What goes to one of them follows what the server says of it now. */
export function useAddressesOnce(isAsked = true) {
  const saved = useAnswer(isAsked ? getAddresses : undefined);
  const { data } = saved;
  useEffect(() => {
    if (data) follow(data);
  }, [data]);
  return saved;
}

/** The same, and again whenever the page comes up: another phone may have changed them meanwhile. */
export function useOwnAddresses({ isAsked = true } = {}) {
  const saved = useAddressesOnce(isAsked);
  useOnReturn(saved.reload);
  return saved;
}

/** For where an order was refused, maybe for its address. */
export const renewAddresses = () => getAddresses(({ data }) => follow(data));

/** Another phone may have changed or deleted them, or the answer to a change of ours was lost. */
function follow(addresses: readonly Address[]) {
  const former = AppSettings.getSelectedAddress();
  const inForce = addresses.find(({ id }) => id === former?.id);
  if (former && (!inForce || isElsewhere(inForce))) dropAddress(former.id);
  else if (inForce) moveTo(inForce);
  // An order can go to another one.
  for (const address of addresses) {
    followOrderAddress(address.id, isElsewhere(address) ? undefined : address);
  }
}
