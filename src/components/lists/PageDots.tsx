import { StyleSheet, View } from 'react-native';

import { useMyColors } from '../../core/theme/Theme';

interface PageDotsProps {
  count: number;
  /** The index of the page in view. */
  current: number;
}

export function PageDots({ count, current }: PageDotsProps) {
  const { primary, lightPrimary } = useMyColors();

  return (
    <View style={styles.row} aria-hidden>
      {Array.from({ length: count }, (_, index) =>
        index === current ? (
          <View key={index} style={[styles.ring, { borderColor: primary }]}>
            <View style={[styles.core, { backgroundColor: primary }]} />
          </View>
        ) : (
          <View key={index} style={[styles.dot, { backgroundColor: lightPrimary }]} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    marginTop: 8,
  },
  dot: { width: 9, height: 9, borderRadius: 4.5 },
  ring: {
    width: 12,
    height: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 6,
  },
  core: { width: 6, height: 6, borderRadius: 3 },
});
