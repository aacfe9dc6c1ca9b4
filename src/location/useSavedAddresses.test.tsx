/*
 * Checks that useSavedAddresses calls back when the answer holds no address to deliver to, and
 * only while its page has the focus.
 */
import { act } from '@testing-library/react';

import { ApiClient, type Reply } from '../core/requests/ApiClient';
import { showHook } from '../showInTest';
import { useSavedAddresses } from './useSavedAddresses';

test.each([
  ['asks for one', true, 1],
  ['opens nothing over a page that the customer has gone on to', false, 0],
])('without an address to deliver to it %s', async (_what, isFocused, calls) => {
  // Holds the answer back, so that the focus can be set after the hook has rendered and before the
  // addresses arrive.
  let answer = (_reply: Reply) => {};
  jest.spyOn(ApiClient, 'get').mockReturnValue(new Promise((settle) => (answer = settle)));
  const onNone = jest.fn();
  const { navigation } = showHook(() => useSavedAddresses(onNone));
  navigation.isFocused.mockReturnValue(isFocused);
  await act(async () => answer({ status: 200, data: { status: 200, data: [{ id: 1 }] } }));
  expect(onNone).toHaveBeenCalledTimes(calls);
});
