import type { NativeScrollEvent } from 'react-native';

/** In a mirrored page the offset counts down from 0. */
export const scrolledFromStart = ({ contentOffset }: NativeScrollEvent) =>
  Math.abs(contentOffset.x);
