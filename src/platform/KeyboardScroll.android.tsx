import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';

import type { KeyboardScrollProps } from './KeyboardScroll';

/** The app reaches below the keyboard, so the page has to end above it. */
export const KeyboardScroll = (props: KeyboardScrollProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={use(HeaderHeightContext)}
    style={styles.room}
  >
    <ScrollView keyboardShouldPersistTaps="handled" {...props} />
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ room: { flex: 1 } });
