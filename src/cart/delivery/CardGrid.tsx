import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

interface CardGridProps {
  /** What is chosen among them, for a screen reader. */
  label: string;
  rows?: number;
  children: ReactNode[];
}

/** Cards of which one is chosen, in rows that scroll sideways together. */
export function CardGrid({ label, rows = 1, children }: CardGridProps) {
  const columns = Math.ceil(children.length / rows);
  const lines = Array.from({ length: rows }, (_, row) =>
    children.slice(row * columns, (row + 1) * columns),
  );

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.scroll}>
      <View role="radiogroup" aria-label={label} style={styles.grid}>
        {lines.map(
          (line, row) =>
            line.length > 0 && (
              <View key={row} style={styles.line}>
                {line}
              </View>
            ),
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Cards leave the screen at its edge, not at the margin of the sheet.
  scroll: { flexGrow: 0, marginHorizontal: -16 },
  grid: { gap: 8, paddingHorizontal: 16 },
  line: { flexDirection: 'row', gap: 8 },
});
