/*
 * Focuses the element but leaves the page scrolled where it is.
 */
import type { View } from 'react-native';

export const readFrom = (part: View) =>
  (part as unknown as HTMLElement).focus({ preventScroll: true });
