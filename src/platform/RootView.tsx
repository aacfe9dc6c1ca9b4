import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** The white page that holds everything. Phones mirror the layout by themselves. */
export const RootView = ({ children }: PropsWithChildren) => (
  <GestureHandlerRootView style={styles.root}>{children}</GestureHandlerRootView>
);

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: '#FFFFFF' } });
