/*
 * Walks one card through a cancelled, a refused and a successful deletion on the rendered screen.
 * ApiClient is spied on and the toast is mocked, so both the requests and the message can be
 * checked.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import Toast from 'react-native-toast-message';

import { ApiClient } from '../core/requests/ApiClient';
import { showScreen } from '../showInTest';
import { MyCards } from './MyCards';

jest.mock('react-native-toast-message', () => ({ show: jest.fn(), hide: jest.fn() }));

/**
 * The transport succeeds in each case; a refusal such as 422 is carried by the inner status.
 */
const answer = (status: number, data: unknown, msg?: string) => ({
  status: 200,
  data: { status, data, msg },
});

test('a card stays until the server has deleted it', async () => {
  const saved = [
    { id: 1, card: '**** 4242' },
    { id: 2, card: '**** 1111' },
  ];
  jest.spyOn(ApiClient, 'get').mockResolvedValue(answer(200, saved));
  const post = jest.spyOn(ApiClient, 'post').mockResolvedValueOnce(answer(422, null, 'Not now'));
  showScreen(MyCards);

  // Waits for the button, as the list has to load first and a refused deletion has to end before
  // the next try.
  const remove = () => screen.findByRole('button', { name: 'Delete **** 4242' });
  const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
  fireEvent.click(await remove());
  press('Cancel');
  expect(post).not.toHaveBeenCalled();

  fireEvent.click(await remove());
  press('Delete');
  const told = expect.objectContaining({ text1: 'Not now' });
  await waitFor(() => expect(Toast.show).toHaveBeenCalledWith(told));

  // Queued only after the refusal was shown, so it answers the second request.
  post.mockResolvedValueOnce(answer(200, null));
  fireEvent.click(await remove());
  press('Delete');
  await waitFor(() => expect(screen.queryByText(/4242/)).toBeNull());
  // Only the deleted card may go.
  expect(screen.getByText(/1111/)).toBeTruthy();
  expect(post).toHaveBeenLastCalledWith('user/cards/delete', { card_id: 1 });
});
