/*
 * Shows a department's subcategories as tiles and lets the customer switch to another department
 * from the bar. Two requests feed it: the contents of the department named in the route, and the
 * list of departments behind the drop-down. A choice goes back into the route, so the screen
 * follows its parameters and keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';

import { getCategories, getSubCategories } from '../../catalogue/catalogueRequests';
import { DepartmentsDropDown } from '../../catalogue/DepartmentsDropDown';
import { useAnswer } from '../../core/requests/useAnswer';
import type { ScreenProps } from '../../core/routing/routes';
import { openSheet } from '../../core/routing/sheets';
import { useOnReturn } from '../../core/routing/useOnReturn';
import { MarketCategory } from './CategoryTiles';
import { ShopsDepartment } from './ShopsDepartment';

/** A department of goods. Another one can be chosen on the spot. */
export function AnimalNeeds({ navigation, route }: ScreenProps<'AnimalNeeds'>) {
  const { department } = route.params;
  const contents = useAnswer(getSubCategories, department.id);
  const all = useAnswer(getCategories);
  const departments = all.data ?? [];

  // Both answers are refreshed together. ShopsDepartment gets this function in place of
  // contents.reload, which would leave the list of departments as it was.
  const reload = () => {
    contents.reload();
    all.reload();
  };
  useOnReturn(reload);

  const choose = async () => {
    const choice = await openSheet('departments-list', departments);
    // A sheet that ends without a choice changes nothing.
    if (!choice) return;
    const chosen = { department: choice.deparment };
    // A department of type 'ads' belongs to the Market screen. For the others this screen stays
    // and only its parameters change, which gives useAnswer a new id to ask for.
    if (chosen.department.type === 'ads') navigation.navigate('Market', chosen);
    else navigation.setParams(chosen);
  };

  return (
    <ShopsDepartment
      id={department.id}
      contents={{ ...contents, reload }}
      bar={
        <DepartmentsDropDown
          // Banners know no more of it than the id.
          department={departments.find(({ id }) => id === department.id) ?? department}
          goBack={navigation.goBack}
          onOpenList={departments.length ? choose : undefined}
        />
      }
    >
      {!!contents.data?.sub_categories.length && (
        <View style={styles.categories}>
          {contents.data.sub_categories.map((category, index) => (
            <MarketCategory
              key={category.id}
              category={category}
              cardIndex={index}
              onPress={() =>
                navigation.navigate('ProductListDarvo', {
                  departmentId: department.id,
                  subCategoryId: category.id,
                  title: category.name,
                })
              }
            />
          ))}
        </View>
      )}
    </ShopsDepartment>
  );
}

const styles = StyleSheet.create({
  categories: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingHorizontal: 16 },
});
