/*
 * Checks when `useAnswer` asks, what it shows meanwhile and which answers it drops. The fake
 * request functions note each call in the shared list `asked` and answer a microtask later, so a
 * test sees the loading state first and the answer after `settle`. `answerOf` empties that list
 * and draws the hook with values that `rerender` can swap.
 */
import { act, renderHook } from '@testing-library/react';

import type { Done } from './request';
import { useAnswer } from './useAnswer';

type Ask = (about: string, ...done: Done<string>) => Promise<unknown>;

const asked: string[] = [];
/** Answers at once with its name. */
const ask =
  (name: string): Ask =>
  async (about, succeeded) => {
    asked.push(`${name} ${about}`);
    await null;
    succeeded?.({ data: `${name} ${about}` });
  };
const regions = ask('regions');
const branches = ask('branches');

const settle = () => act(async () => {});
const answerOf = (first: Ask | undefined, about = 'Dubai') => {
  asked.length = 0;
  return renderHook(({ ask: now, of }) => useAnswer(now, of), {
    initialProps: { ask: first, of: about },
  });
};

test('it is asked for as soon as there is something to ask', async () => {
  const { result, rerender } = answerOf(undefined);
  expect(result.current.loading).toBe(false);
  rerender({ ask: regions, of: 'Dubai' });
  expect(result.current.loading).toBe(true);
  await settle();
  expect(result.current).toMatchObject({ data: 'regions Dubai', loading: false });
  expect(asked).toEqual(['regions Dubai']);
  // Without a function the question is undefined and no longer matches the held one, so the held
  // data is hidden.
  rerender({ ask: undefined, of: 'Dubai' });
  expect(result.current.data).toBeUndefined();
});

test('another question, or another function, has an answer of its own', async () => {
  const { result, rerender } = answerOf(regions);
  await settle();
  rerender({ ask: regions, of: 'Sharjah' });
  expect(result.current).toMatchObject({ data: undefined, loading: true });
  await settle();
  rerender({ ask: branches, of: 'Sharjah' });
  await settle();
  expect(result.current.data).toBe('branches Sharjah');
  rerender({ ask: branches, of: 'Sharjah' });
  rerender({ ask: regions, of: 'Ajman' });
  await settle();
  expect(asked).toEqual(['regions Dubai', 'regions Sharjah', 'branches Sharjah', 'regions Ajman']);
});

test('a function that is written in place asks once', async () => {
  asked.length = 0;
  // Each drawing makes a new function, so `isSteady` stays false and the unchanged question asks
  // nothing more.
  const { result, rerender } = renderHook(() => useAnswer(ask('inline'), 'Dubai'));
  await settle();
  for (let drawing = 0; drawing < 3; drawing++) rerender();
  await settle();
  expect(asked).toEqual(['inline Dubai']);
  expect(result.current.data).toBe('inline Dubai');
});

test('what was deleted does not come back with an answer from before', async () => {
  const { result } = answerOf(regions);
  await settle();
  await act(async () => {
    // The first load took turn 1 and this takes turn 2; `update` then raises the counter to 3, so
    // the answer to turn 2 is dropped when it comes.
    result.current.reload();
    result.current.update(() => 'no regions');
  });
  expect(result.current).toMatchObject({ data: 'no regions', loading: false });
});
