/*
 * Runs useOrder against a mocked getOrder under fake timers and counts the calls, once with
 * answers slower than its polling period and once with steps that carry no mark.
 */
import { act } from '@testing-library/react';

import { showHook } from '../showInTest';
import { getOrder } from './orderRequests';
import { useOrder } from './useOrder';

jest.mock('./orderRequests', () => ({ getOrder: jest.fn() }));

/**
 * Longer than the hook's period of 10 s, so that a tick falls while an answer is still under way.
 */
const SLOW = 12_000;

afterEach(() => jest.useRealTimers());

test('an order shows however slowly it comes, and is asked for until it has arrived', async () => {
  jest.useFakeTimers();
  const steps = ['..', 'x.', 'xx', 'xx'];
  jest.mocked(getOrder).mockImplementation(async (id, succeeded) => {
    await new Promise((end) => setTimeout(end, SLOW));
    const status = [...steps.shift()!].map((mark) => ({ checked: mark === 'x' }));
    succeeded?.({ data: { id: Number(id), status, details: [] } });
    return undefined;
  });
  const { result } = showHook(() => useOrder(7));
  const pass = () => act(() => jest.advanceTimersByTimeAsync(SLOW + 100));
  await pass();
  expect(result.current.data?.id).toBe(7);
  for (let time = 0; time < 10; time++) await pass();
  expect(result.current.data?.status).toEqual([{ checked: true }, { checked: true }]);
  // Asked at 0, 20 and 40 s: the ticks at 10 and 30 s find the order loading, and the third
  // answer, at 52 s, ends the polling.
  expect(getOrder).toHaveBeenCalledTimes(3);
});

test('an order whose steps tell no more than what they are called is asked for once', async () => {
  jest.useFakeTimers();
  jest
    .mocked(getOrder)
    .mockReset()
    .mockImplementation(async (id, succeeded) => {
      // Here checked is undefined, not false, so the first answer already stops the timer.
      succeeded?.({ data: { id: Number(id), status: [{ status: 'On its way' }], details: [] } });
      return undefined;
    });
  showHook(() => useOrder(7));
  await act(() => jest.advanceTimersByTimeAsync(10 * SLOW));
  expect(getOrder).toHaveBeenCalledTimes(1);
});
