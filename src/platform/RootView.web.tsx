import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { startedRightToLeft } from './layoutDirection';

/** In the browser start and end follow the nearest view that names a direction. */
export function RootView({ children }: PropsWithChildren) {
  const direction = { dir: startedRightToLeft ? 'rtl' : 'ltr' };
  return (
    <View {...direction} style={styles.root}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Messages wait below the screen, where the browser would scroll to.
  root: { flex: 1, overflow: 'hidden', backgroundColor: '#FFFFFF' },
});
