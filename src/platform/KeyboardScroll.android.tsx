import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { AboveKeyboard } from './AboveKeyboard';
import type { KeyboardScrollProps } from './KeyboardScroll';

/** The app reaches below the keyboard, so the page has to end above it. */
export const KeyboardScroll = (props: KeyboardScrollProps) => (
  <AboveKeyboard keyboardVerticalOffset={use(HeaderHeightContext)} style={styles.room}>
    <ScrollView keyboardShouldPersistTaps="handled" {...props} />
  </AboveKeyboard>
);

const styles = StyleSheet.create({ room: { flex: 1 } });
