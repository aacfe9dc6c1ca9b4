/*
 * Checks on a rendered hook when choosing a channel sends a code.
 */
import { act } from '@testing-library/react';

import type { Done } from '../core/requests/request';
import { showHook } from '../showInTest';
import { useCodeEntry } from './useCodeEntry';

test('a way can be chosen again once it has failed, and only then', async () => {
  const send = jest
    .fn(async (_way: unknown, ...[succeeded]: Done) => succeeded?.({ data: undefined }))
    .mockImplementationOnce(async (_way, _succeeded, failed) => failed?.({}));
  const check = async () => undefined;
  const { result } = showHook(() => useCodeEntry({ send, check, delay: 0 }));
  // The first send fails, so the second choice of sms sends again; that one succeeds, so the third
  // leaves the count at 2.
  for (const asked of [1, 2, 2]) {
    await act(async () => {
      result.current.choose('sms');
      await new Promise((sent) => setTimeout(sent, 5));
    });
    expect(send).toHaveBeenCalledTimes(asked);
  }
});
