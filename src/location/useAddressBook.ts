import { after, DOUBLE_TAP } from '../core/after';
import { tellFailure } from '../core/messages';
import { useBusy } from '../core/requests/useBusy';
import { deleteAddress, editAddress } from './addressRequests';
import { dropAddress } from './dropAddress';
import type { Address } from './records';
import { useOwnAddresses } from './useOwnAddresses';

/**
 * The customer's addresses, loaded again whenever the form has been open, and what can be done with
 * them, one after the other.
 */
export function useAddressBook() {
  const saved = useOwnAddresses();
  const [change, isChanging] = useBusy((request: () => Promise<unknown>) => request());

  const remove = ({ id }: Address) =>
    change(async () => {
      const isGone = await deleteAddress(id, () => {
        saved.update((addresses) => addresses.filter((address) => address.id !== id));
        dropAddress(id);
      });
      // The next address has moved under the finger.
      if (isGone) await after(DOUBLE_TAP);
    });

  /** Brings nothing if the server doesn't take it over. To be called within `change`. */
  const makeDefault = ({ id }: Address) =>
    editAddress(
      { address_id: id, is_default: 1 },
      () =>
        saved.update((addresses) =>
          addresses.map((address) => ({ ...address, is_default: address.id === id })),
        ),
      tellFailure(),
    );

  return { saved, isChanging, change, remove, makeDefault };
}
