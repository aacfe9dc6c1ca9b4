import type { View } from 'react-native';

/** A phone's screen reader goes by itself to what is not hidden from it. */
export const takeFocus = (_layer: View) => () => {};
