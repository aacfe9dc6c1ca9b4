import { after, DOUBLE_TAP } from '../core/after';
import { useOnReturn } from '../core/useOnReturn';
import { deleteAddress } from './addressRequests';
import { dropAddress } from './dropAddress';
import type { Address } from './records';
import { useOwnAddresses } from './useOwnAddresses';

/** The customer's addresses, loaded again whenever the form has been open, and how one is deleted. */
export function useAddressBook() {
  const saved = useOwnAddresses();
  useOnReturn(saved.reload);

  const remove = async ({ id }: Address) => {
    await deleteAddress(id, () => {
      saved.update((addresses) => addresses.filter((address) => address.id !== id));
      dropAddress(id);
    });
    // The next address has moved under the finger.
    await after(DOUBLE_TAP);
  };

  return { saved, remove };
}
