import type { ViewStyle } from 'react-native';

/** The pages of the other tabs stay where they are. Else the keyboard would go through them unseen. */
export const behindTabs = { visibility: 'hidden' } as ViewStyle;
