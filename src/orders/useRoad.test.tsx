/*
 * Moves a driver near to and far from a known road, and checks when useRoad asks for a new one and
 * which answer it keeps. The mocked roadBetween leaves its promises open and gathers their
 * resolvers in answers, in the order of asking, so that a test can settle them late or out of
 * turn.
 */
import { act, renderHook } from '@testing-library/react';

import type { Point } from '../platform/Map';
import { roadBetween } from '../platform/mapServices';
import { useRoad } from './useRoad';

jest.mock('../platform/mapServices', () => ({ roadBetween: jest.fn() }));

const at = (latitude: number, longitude: number): Point => ({ latitude, longitude });
const door = at(24.5, 54.5);

let answers: { found: (road?: Point[]) => void; failed: (reason: Error) => void }[];
beforeEach(() => {
  answers = [];
  jest
    .mocked(roadBetween)
    .mockImplementation(() => new Promise((found, failed) => answers.push({ found, failed })));
});

const drive = (from?: Point, to?: Point) =>
  renderHook((ends) => useRoad(ends.from, ends.to), { initialProps: { from, to } });
/**
 * The async act lets the promise callbacks run and their state render before the next check.
 */
const settle = (change: () => void) => act(async () => change());

test('the last road stays until the driver has left it and a new one has come', async () => {
  const { result, rerender } = drive(at(24.4, 54.4), door);
  await settle(() => answers[0]!.found([at(24.4, 54.402), at(24.4, 54.5), door]));
  const first = result.current;
  // Still on his way to where the road begins; then far along it, with the same address read anew.
  rerender({ from: at(24.4, 54.401), to: door });
  // 0.0001° of latitude is about 11 m, within the 60 m allowed, and the copied door is a new
  // object but the same point.
  rerender({ from: at(24.4001, 54.45), to: { ...door } });
  expect(answers).toHaveLength(1);

  // About 1.1 km off the road, and the next one farther: both ask, since no answer has come in
  // between.
  rerender({ from: at(24.41, 54.45), to: door });
  rerender({ from: at(24.42, 54.45), to: door });
  expect(answers).toHaveLength(3);
  expect(result.current).toBe(first);
  // The newer question is answered first; the older answer must then be dropped, or the road would
  // begin at 24.41.
  await settle(() => answers[2]!.found([door]));
  await settle(() => answers[1]!.found([door]));
  expect(result.current).toEqual([at(24.42, 54.45), door]);
});

test('a failed question changes nothing, and where no road leads there is none', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { result, rerender } = drive(at(24.4, 54.4), door);
  await settle(() => answers[0]!.found([door]));
  const road = result.current;
  rerender({ from: at(24.2, 54.4), to: door });
  await settle(() => answers[1]!.failed(new Error('offline')));
  expect(result.current).toBe(road);
  // Still off the kept road, so it asks again; an answer of undefined clears the road, which a
  // failure doesn't.
  rerender({ from: at(24.1, 54.4), to: door });
  await settle(() => answers[2]!.found(undefined));
  expect(result.current).toBeUndefined();
});

test('without an address nothing is asked', () => {
  drive(at(24.4, 54.4));
  expect(answers).toHaveLength(0);
});
