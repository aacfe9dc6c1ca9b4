/*
 * Draws a grid of departments under a header whose drop-down names the current one. The
 * departments come from one request, whose answer `asList` turns into props of the list. No local
 * state holds the pick: it lives in the route's params, and the current department is worked out
 * from them on each render. A press on a circle leaves for the `Departments` page, while a pick in
 * the sheet changes the params of this page.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { asList } from '../components/lists/asList';
import { ItemList } from '../components/lists/ItemList';
import { useAnswer } from '../core/requests/useAnswer';
import type { ScreenProps } from '../core/routing/routes';
import { openSheet } from '../core/routing/sheets';
import { screenWidth } from '../core/theme/sizing';
import { useMyColors } from '../core/theme/Theme';
import { ArchedHeader } from './ArchedHeader';
import { getCategories } from './catalogueRequests';
import { CategoryCircle } from './CategoryCards';
import { DepartmentsDropDown } from './DepartmentsDropDown';

/** All departments of the section. */
export function DepartmentsList({ navigation, route }: ScreenProps<'DepartmentsList'>) {
  const { primary } = useMyColors();
  // A screen can stay mounted beneath another one, so its light status bar is drawn only while it
  // has the focus.
  const isFocused = useIsFocused();
  const answer = useAnswer(getCategories);
  const departments = answer.data ?? [];
  // Compared by id, as the department in the params may be another object than the loaded one.
  // Without a match the first is taken; while nothing is loaded this is undefined.
  const current =
    departments.find(({ id }) => id === route.params?.department?.id) ?? departments[0];

  const choose = async () => {
    const choice = await openSheet('departments-list', departments);
    // Without a choice the params stay. The key `deparment` has to be spelled as
    // `DepartmentsSheet` sends it.
    if (choice) navigation.setParams({ department: choice.deparment });
  };

  return (
    <SafeAreaView edges={['top']} style={[styles.page, { backgroundColor: primary }]}>
      {isFocused && <StatusBar style="light" />}
      <ItemList
        {...asList(answer)}
        numColumns={4}
        header={
          <>
            <ArchedHeader />
            <DepartmentsDropDown
              department={current}
              goBack={navigation.goBack}
              onOpenList={choose}
            />
          </>
        }
        renderItem={({ item }) => (
          <CategoryCircle
            title={item.name}
            imageUri={item.image}
            onPress={() => navigation.navigate('Departments', { department: item })}
            style={styles.department}
          />
        )}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.content}
        mainViewStyle={styles.list}
      />
    </SafeAreaView>
  );
}

/**
 * The 28 is the padding of `row` on both sides: a screen 390 wide gives each of the 4 cells 90.5.
 * `numColumns` has to change along with the 4.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1, backgroundColor: '#F3F3F3' },
  content: { paddingBottom: 40 },
  row: { paddingHorizontal: 14 },
  department: { width: (screenWidth - 28) / 4, paddingVertical: 8, paddingHorizontal: 4 },
});
