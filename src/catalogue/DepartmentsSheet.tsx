/*
 * Shows the departments handed over as the sheet's payload, three to a row, and closes with the
 * one that is pressed. The choice travels back through `closeSheet` to the `openSheet` call that
 * `DepartmentsList` waits for. The scroll view is the one of the sheet library, so that scrolling
 * and dragging the sheet get on with each other.
 */
import { StyleSheet } from 'react-native';
import { ScrollView } from 'react-native-actions-sheet';

import { BottomSheet } from '../components/modals/BottomSheet';
import { strings } from '../core/localisation/Localization';
import { closeSheet, type SheetProps } from '../core/routing/sheets';
import { screenHeight, screenWidth } from '../core/theme/sizing';
import { CategoryCircle } from './CategoryCards';

/** Asks for one of the departments it is given. */
export const DepartmentsSheet = ({ sheetId, payload = [] }: SheetProps<'departments-list'>) => (
  <BottomSheet id={sheetId} label={strings('Choose Department')}>
    <ScrollView style={styles.scroll} contentContainerStyle={styles.grid}>
      {payload.map((department) => (
        <CategoryCircle
          key={department.id}
          title={department.name}
          imageUri={department.image}
          onPress={() => closeSheet(sheetId, { deparment: department })}
          style={styles.cell}
        />
      ))}
    </ScrollView>
  </BottomSheet>
);

/**
 * The grid grows with its rows up to 70% of the screen, 560 of 800, and scrolls beyond that. The
 * 28 in `cell` is the grid's own side padding, so three cells fill a row exactly and the fourth
 * wraps.
 */
const styles = StyleSheet.create({
  scroll: { maxHeight: screenHeight * 0.7 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 12, paddingHorizontal: 14 },
  cell: { width: (screenWidth - 28) / 3, marginBottom: 10, paddingHorizontal: 8 },
});
