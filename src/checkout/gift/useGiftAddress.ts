import { useRef } from 'react';

import { ApiClient, type Fields } from '../../core/requests/ApiClient';
import { errorText } from '../../core/requests/request';
import { showWarning } from '../../core/showWarning';
import { addAddress } from '../../location/addressRequests';
import type { Address } from '../../location/records';

/** Saves where a recipient lives, once for as long as nothing of it changes, or tells why it can't. */
export function useGiftAddress() {
  const last = useRef<{ entries: string; address: Address }>(undefined);

  return async (fields: Fields, branchId?: number) => {
    const entries = JSON.stringify([fields, branchId]);
    if (last.current?.entries === entries) return last.current.address;

    const saved = await addAddress(
      { ...fields, is_gift: true },
      undefined,
      (failure) => showWarning(errorText(failure)),
      ApiClient.atBranch(branchId),
    );
    if (saved) last.current = { entries, address: saved.data };
    return saved?.data;
  };
}
