/*
 * Lays out chips in a sideways scroller and reports the whole entry that was tapped, not just its
 * id. The caller keeps the choice and passes it back as chosenId.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { PrimaryDepartmanetCardBlue } from './PrimaryDepartmanetCard';

interface Chip {
  id: number;
  name?: string;
}

/**
 * Without a chosenId no chip is checked. The ids double as React keys, so they must be unique.
 */
interface ChipRowProps<One> {
  chips: readonly One[];
  chosenId?: number;
  onChoose: (chip: One) => void;
  /** Stands before the first chip. */
  before?: ReactNode;
}

/** Chips that scroll sideways, one of which is chosen. */
export const ChipRow = <One extends Chip>({
  chips,
  chosenId,
  onChoose,
  before,
}: ChipRowProps<One>) => (
  <ScrollView
    horizontal
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.chips}
  >
    {before}
    {chips.map((chip) => (
      <PrimaryDepartmanetCardBlue
        key={chip.id}
        title={chip.name}
        checked={chip.id === chosenId}
        onPress={() => onChoose(chip)}
      />
    ))}
  </ScrollView>
);

/**
 * Without flexGrow 0 the scroller would take up spare height in a column.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: 12, paddingHorizontal: 16 },
});
