import type { ViewStyle } from 'react-native';

/** Phones take the pages of the other tabs off the screen by themselves. */
export const behindTabs: ViewStyle = {};
