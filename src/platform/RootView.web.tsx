import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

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

// Messages and sheets wait below the screen, where a browser scrolls to unless it is told to clip.
const clipped = { overflow: 'clip' } as unknown as ViewStyle;

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: '#FFFFFF', ...clipped } });
