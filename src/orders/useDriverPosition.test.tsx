/*
 * Runs useDriverPosition on fake timers, with a getOrderLocation whose promises the tests end by
 * hand, so that answers can come late, out of order or as failures. Each question leaves its
 * resolver in the shared list; pass moves the clock, end answers a question by its index, and
 * follow mounts the hook with switches for focus and visibility.
 */
import { act } from '@testing-library/react';

import { showHook } from '../showInTest';
import { getOrderLocation } from './orderRequests';
import { useDriverPosition } from './useDriverPosition';

jest.mock('./orderRequests', () => ({ getOrderLocation: jest.fn() }));

type Answer = Awaited<ReturnType<typeof getOrderLocation>>;
/**
 * In the order of asking: 0 is the question at mount. A question can be ended only after it was
 * asked.
 */
let answers: ((answer: Answer) => void)[];

beforeEach(() => {
  jest.useFakeTimers();
  answers = [];
  jest.mocked(getOrderLocation).mockImplementation(() => new Promise((end) => answers.push(end)));
});
afterEach(() => jest.useRealTimers());

/**
 * The asynchronous timers let promises settle on the way, and act lets React apply what follows
 * from them.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
/** Ends a question; without a latitude the request has failed. */
const end = (question: number, lat?: number | string | null) =>
  act(async () =>
    answers[question]!(lat === undefined ? undefined : { data: { lat, lng: 54 } as object }),
  );

const follow = () => {
  const { result, rerender, navigation } = showHook(() => useDriverPosition(7));
  const show = async (isVisible: boolean) => {
    // The test can't hide the page for real, so the getter is replaced and the event sent by hand.
    jest
      .spyOn(document, 'visibilityState', 'get')
      .mockReturnValue(isVisible ? 'visible' : 'hidden');
    await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  };
  const focus = (isFocused: boolean) => {
    navigation.isFocused.mockReturnValue(isFocused);
    // Changing the mock tells nobody; it takes another render for the hook to see it.
    rerender();
  };
  return { result, show, focus };
};

test('questions wait for no answer, and an older answer never replaces a newer one', async () => {
  const { result } = follow();
  await pass(10);
  // One at mount and two by the clock, though none has been answered.
  expect(answers).toHaveLength(3);
  await end(0, '24.1');
  expect(result.current.position).toEqual({ latitude: 24.1, longitude: 54 });
  await end(2, 24.3);
  // Asked before question 2 but answered after it, so 24.2 must be dropped.
  await end(1, 24.2);
  expect(result.current.position?.latitude).toBe(24.3);
});

test('the map stays where it is until the driver has moved', async () => {
  const { result } = follow();
  await pass(10);
  await end(0, 24.1);
  const { position } = result.current;
  await end(1, '24.10');
  await end(2, null);
  // toBe compares identity. The same place written as "24.10", and an answer without a place, must
  // both leave the object itself alone, because FollowingMap takes a new object for a move.
  expect(result.current.position).toBe(position);
});

test.each(['page', 'app'])(
  'it is silent while the %s is left, and goes on at once',
  async (left) => {
    const { show, focus, result } = follow();
    const turnTo = left === 'app' ? show : focus;
    await turnTo(false);
    await pass(60);
    expect(answers).toHaveLength(1);
    // This question was asked before leaving; its answer comes while away and must not count.
    await end(0, 24.1);
    expect(result.current.position).toBeUndefined();
    await turnTo(true);
    expect(answers).toHaveLength(2);
  },
);

test('a long silence is told, and over with the next answer', async () => {
  const { result } = follow();
  expect(result.current.loading).toBe(true);
  await end(0);
  // One failed question neither ends the loading nor counts as a loss yet.
  expect(result.current).toMatchObject({ loading: true, isLost: false });
  await pass(20);
  expect(result.current.isLost).toBe(true);
  // Another failure does not break the silence; only the answer to question 2 does.
  await end(1);
  expect(result.current.isLost).toBe(true);
  await end(2, 24.1);
  expect(result.current).toMatchObject({ loading: false, isLost: false });
  await pass(20);
  expect(result.current.isLost).toBe(true);
});

test('a driver who was never seen is not lost', async () => {
  const { result } = follow();
  // A null latitude is still an answer: it ends the loading, and unlike after the failures above,
  // the silence that follows is not told as a loss.
  await end(0, null);
  await pass(20);
  expect(result.current).toMatchObject({ loading: false, isLost: false });
});
