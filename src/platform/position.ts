/*
 * Asks for permission, then answers with a position at most 10 seconds old or waits up to 15
 * seconds for a new one.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

import type { Point } from './Map';

const TIME_OUT = 15000;
const MAXIMUM_AGE = 10000;

/**
 * Its timer runs on after a position has won the race, which by then ignores the failure.
 */
const tooLate = () =>
  new Promise<never>((_, fail) =>
    setTimeout(() => fail(new Error('no position in time')), TIME_OUT),
  );

/** Where the phone is. Fails when the customer won't say or the phone can't. */
export async function currentPosition(): Promise<Point> {
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) throw new Error('not allowed');
  const recent = await getLastKnownPositionAsync({ maxAge: MAXIMUM_AGE });
  const position =
    recent ??
    (await Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.High }), tooLate()]));
  return position.coords;
}
