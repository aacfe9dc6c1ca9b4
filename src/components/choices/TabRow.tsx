/*
 * Draws a sideways row of tabs in one of several looks. It holds no choice of its own: the owner
 * passes `chosenId`, a press hands the whole entry back through `onChoose`, and the highlight
 * moves once the owner passes the new id. The looks share the same style names, so the drawing
 * code needs no case for any of them.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { tabRole } from '../../platform/roles';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export interface Tab {
  id: number;
  name?: string;
}

/**
 * `One` keeps the owner's own entry type, so `onChoose` and `mark` can read fields beyond `id` and
 * `name`. Ids must be unique, as they serve as keys too.
 */
interface TabRowProps<One> {
  look: keyof typeof looks;
  tabs: readonly One[];
  chosenId?: number;
  onChoose?: (tab: One) => void;
  /** Stands before the first tab. */
  before?: ReactNode;
  /** Stands behind the name of a tab. */
  mark?: (tab: One) => ReactNode;
}

/** Tabs that scroll sideways. Their owner says which is chosen. */
export function TabRow<One extends Tab>({
  look,
  tabs,
  chosenId,
  onChoose,
  before,
  mark,
}: TabRowProps<One>) {
  const styles = looks[look];
  return (
    <ScrollView
      horizontal
      role="tablist"
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      contentContainerStyle={styles.row}
    >
      {before}
      {tabs.map((tab) => {
        // Without a `chosenId` no tab is highlighted.
        const isChosen = tab.id === chosenId;
        return (
          <Touchable
            key={tab.id}
            small
            role={tabRole}
            aria-selected={isChosen}
            onPress={() => onChoose?.(tab)}
            style={[styles.tab, isChosen && styles.chosen]}
          >
            <Text style={[styles.name, isChosen && styles.chosenName]}>{tab.name}</Text>
            {mark?.(tab)}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Must stand above the looks, which read it while the module loads.
 */
const chosenName = { fontFamily: myfonts.Medium, color: myColors.green1 };

/**
 * Kept apart from `looks` because `edged` is built from it. Its chosen name takes the medium font
 * from above but replaces the green.
 */
const boxed = StyleSheet.create({
  row: { gap: 8, padding: 16 },
  tab: {
    minHeight: 44,
    minWidth: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  chosen: { borderColor: myColors.primary },
  name: textStyles.remark,
  chosenName: { ...chosenName, color: myColors.primary },
});

/**
 * A new look needs all five names: `row`, `tab`, `chosen`, `name` and `chosenName`. The underlined
 * tab has a transparent edge from the start, so choosing it colours the line without shifting the
 * text. `edged` replaces `chosen` whole, which is why the border colour is repeated there.
 */
const looks = {
  underlined: StyleSheet.create({
    row: { alignItems: 'center', gap: 20, paddingHorizontal: 16 },
    tab: {
      minHeight: 48,
      justifyContent: 'center',
      borderBottomWidth: 2,
      borderBottomColor: 'transparent',
    },
    chosen: { borderBottomColor: myColors.green1 },
    name: textStyles.remark,
    chosenName,
  }),
  boxed,
  /** The chosen one stands on a thick edge. */
  edged: { ...boxed, chosen: { borderColor: myColors.primary, borderBottomWidth: 3 } },
};
