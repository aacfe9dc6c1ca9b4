import { Children, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { Boundary } from '../components/Boundary';
import { DynamicHeader, HEADER_HEIGHT } from './DynamicHeader';

/** The page of a section's home: its rows scroll below the section switch. Far rows are not drawn. */
export function HomePage({ children }: { children: ReactNode }) {
  const scrolled = useSharedValue(0);
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrolled.set(contentOffset.y);
  });

  return (
    <View style={styles.page}>
      {/* Over the rows and not among them, so that folding it moves none of them. */}
      <View style={styles.header}>
        <DynamicHeader scrolled={scrolled} />
      </View>
      <Animated.FlatList
        data={Children.toArray(children) as ReactElement[]}
        renderItem={({ item }) => <Boundary subject={item}>{item}</Boundary>}
        keyExtractor={({ key }) => String(key)}
        onScroll={followScroll}
        scrollEventThrottle={16}
        initialNumToRender={5}
        maxToRenderPerBatch={1}
        windowSize={11}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F5F5F5' },
  rows: { paddingTop: HEADER_HEIGHT, paddingBottom: 16 },
  header: { zIndex: 1, position: 'absolute', top: 0, start: 0, end: 0 },
});
