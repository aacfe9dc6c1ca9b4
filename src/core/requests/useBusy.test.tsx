/*
 * Checks that `useBusy` runs one action at a time and is free again after a failure, using a
 * promise that fails once `end` is called.
 */
import { act, renderHook } from '@testing-library/react';

import { useBusy } from './useBusy';

test('a second press counts only when the first has ended, in whatever way', async () => {
  let end = () => {};
  const pay = jest.fn(
    () =>
      new Promise<void>((_, failed) => {
        end = () => failed(new Error('refused'));
      }),
  );
  const { result } = renderHook(() => useBusy(pay));
  const press = () => result.current[0]();

  let first = Promise.resolve();
  act(() => {
    first = press();
    // Nothing is redrawn between the two presses, so the ref stops this one, not the state.
    press();
  });
  expect(result.current[1]).toBe(true);
  await act(async () => {
    end();
    await expect(first).rejects.toThrow('refused');
  });
  expect(result.current[1]).toBe(false);
  expect(pay).toHaveBeenCalledTimes(1);
  act(() => void press());
  expect(pay).toHaveBeenCalledTimes(2);
});
