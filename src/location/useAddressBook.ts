import { after, DOUBLE_TAP } from '../core/after';
import { AppSettings } from '../core/AppSettings';
import { useAnswer } from '../core/useAnswer';
import { useOnReturn } from '../core/useOnReturn';
import { deleteAddress, getAddresses } from './addressRequests';
import { followOrderAddress } from './followOrderAddress';
import type { Address } from './records';
import { forgetAddress } from './servedPlace';

/** The customer's addresses, loaded again whenever the form has been open, and how one is deleted. */
export function useAddressBook() {
  const saved = useAnswer(getAddresses);
  useOnReturn(saved.reload);

  const remove = async ({ id }: Address) => {
    await deleteAddress(id, () => {
      saved.update((addresses) => addresses.filter((address) => address.id !== id));
      if (AppSettings.getSelectedAddress()?.id === id) forgetAddress();
      followOrderAddress(id);
    });
    // The next address has moved under the finger.
    await after(DOUBLE_TAP);
  };

  return { saved, remove };
}
