/*
 * Draws a row of dots with one marked, in the caller's look or in the default ring and dot, and
 * hides it from screen readers.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMyColors } from '../../core/theme/Theme';

interface PageDotsProps {
  /**
   * Zero leaves an empty row.
   */
  count: number;
  /** The index of the page in view. */
  current: number;
  /** Dots of another look: of the page in view, and of the others. */
  marked?: ReactNode;
  plain?: ReactNode;
}

/**
 * Counted from 0: with a `current` outside 0 to `count - 1` no dot is marked.
 */
export const PageDots = ({ count, current, marked = <Ring />, plain = <Dot /> }: PageDotsProps) => (
  <View style={styles.row} aria-hidden>
    {Array.from({ length: count }, (_, index) => (
      <Fragment key={index}>{index === current ? marked : plain}</Fragment>
    ))}
  </View>
);

export function Ring({ color }: { color?: string }) {
  const { textColorInWhiteBG } = useMyColors();
  const ringColor = color ?? textColorInWhiteBG;
  return (
    <View style={[styles.ring, { borderColor: ringColor }]}>
      <View style={[styles.core, { backgroundColor: ringColor }]} />
    </View>
  );
}

function Dot() {
  const { lightPrimary } = useMyColors();
  return <View style={[styles.dot, { backgroundColor: lightPrimary }]} />;
}

/**
 * A ring is 3 wider than a dot, but one stands in the row at a time, so three pages take 12 + 9 +
 * 9 + 2 × 5 = 40 whichever is current.
 */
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
