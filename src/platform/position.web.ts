/*
 * Asks the browser, which may answer with a position up to 10 seconds old.
 */
import type { Point } from './Map';

export const currentPosition = () =>
  new Promise<Point>((found, failed) =>
    navigator.geolocation.getCurrentPosition(({ coords }) => found(coords), failed, {
      enableHighAccuracy: true,
      timeout: 15000,
      maximumAge: 10000,
    }),
  );
