import { Platform } from 'react-native';

/** An iPhone's own bar lies over the tab bar, Android's needs room of its own below it. */
export const tabBarHeight = (heights: { android: number; ios: number }, bottomInset: number) =>
  Platform.OS === 'ios' ? heights.ios : heights.android + bottomInset;
