import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

export type KeyboardScrollProps = ScrollViewProps & { ref?: Ref<ScrollView> };

/** What scrolls on pages with fields, which stay clear of the keyboard. */
export const KeyboardScroll = (props: KeyboardScrollProps) => (
  <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
);
