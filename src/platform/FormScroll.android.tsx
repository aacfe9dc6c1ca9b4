import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { MarkingScroll, type MarkingScrollProps } from '../components/fields/MarkingScroll';

/** The app reaches below the keyboard, so the page has to end above it. */
export const FormScroll = (props: MarkingScrollProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={use(HeaderHeightContext)}
    style={styles.room}
  >
    <MarkingScroll {...props} />
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ room: { flex: 1 } });
