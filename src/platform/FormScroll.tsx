import { ScrollView, type ScrollViewProps } from 'react-native';

/** What scrolls on pages with fields, which stay clear of the keyboard. */
export const FormScroll = (props: ScrollViewProps) => (
  <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
);
