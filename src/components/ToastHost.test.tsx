/*
 * Checks that a press run through useBusy clears a shown error message but leaves a success
 * message standing.
 */
import { act, render, renderHook, screen } from '@testing-library/react';

import { showError, showSuccess } from '../core/messages';
import { useBusy } from '../core/requests/useBusy';
import { ToastHost } from './ToastHost';

test('the next action takes a failure away, but not what went well', async () => {
  render(<ToastHost />);
  const { result } = renderHook(() => useBusy(async () => {}));
  const press = () => act(() => result.current[0]());
  // A message that is not visible is aria-hidden, and queries by role pass over it, so its text
  // reads as undefined.
  const shown = () => screen.queryByRole('alert')?.textContent;

  act(() => showError('Refused'));
  expect(shown()).toBe('Refused');
  await press();
  expect(shown()).toBeUndefined();

  act(() => showError('Refused'));
  act(() => showSuccess('Saved'));
  await press();
  expect(shown()).toBe('Saved');
});
