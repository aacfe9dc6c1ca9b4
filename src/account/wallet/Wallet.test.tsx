/*
 * Checks what Wallet shows while its request is pending, after it failed and after it succeeded,
 * with ApiClient.get replaced by a mock.
 */
import { fireEvent, screen } from '@testing-library/react';

import { ApiClient } from '../../core/requests/ApiClient';
import { showScreen } from '../../showInTest';
import { Wallet } from './Wallet';

test('it shows no balance before the server has answered, and none in the answer is 0', async () => {
  const get = jest.spyOn(ApiClient, 'get').mockResolvedValue({ error: { message: 'no answer' } });
  showScreen(Wallet, { customer: { id: 1 } });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText(/^0/)).toBeNull();

  // This answer succeeds but names no balance, which has to read as 0, unlike the failure before
  // it.
  get.mockResolvedValue({ status: 200, data: { status: 200, data: { id: 1 } } });
  fireEvent.click(retry);
  expect(await screen.findByText(/^0/)).toBeTruthy();
  // One call for the first load and one for the retry.
  expect(get).toHaveBeenCalledTimes(2);
});

test('who looks at another page before it has loaded is told of no failure', () => {
  // A promise that never settles keeps the screen loading for the whole test.
  jest.spyOn(ApiClient, 'get').mockReturnValue(new Promise(() => {}));
  const { navigation, rerender } = showScreen(Wallet, { customer: { id: 1 } });
  navigation.isFocused.mockReturnValue(false);
  rerender(<Wallet />);
  expect(screen.queryByRole('alert')).toBeNull();
});
