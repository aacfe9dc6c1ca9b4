/*
 * Joins two answers for one department id: its subcategories, which the department page gets as
 * its contents, and its clinic categories, which stand inside that page as a row of cards. The two
 * load and fail apart from each other, but a reload asked for by the page repeats both. A press on
 * a card opens the product list, narrowed to the department and that category.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { getClinicCategories, getSubCategories } from '../../catalogue/catalogueRequests';
import { CardRow } from '../../components/lists/CardRow';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { errorText } from '../../core/requests/request';
import { useAnswer } from '../../core/requests/useAnswer';
import type { ScreenProps } from '../../core/routing/routes';
import { useMyColors } from '../../core/theme/Theme';
import { ClinicCategory } from './CategoryTiles';
import { SearchAndBack } from './SearchAndBack';
import { ShopsDepartment } from './ShopsDepartment';

/** The department of the clinics, with the services that they offer. */
export function VeterinaryClinic({ navigation, route }: ScreenProps<'VeterinaryClinic'>) {
  const { id } = route.params.department;
  const { refreshColor } = useMyColors();
  const contents = useAnswer(getSubCategories, id);
  const services = useAnswer(getClinicCategories, id);
  const [isSearching, setIsSearching] = useState(false);

  // Takes the place of the contents' own reload in what the page gets, since it is set after the
  // spread. Without it, a reload from the page would leave the services as they were.
  const reload = () => {
    contents.reload();
    services.reload();
  };

  // The spinner stands only while there are no services to show; a load with data at hand leaves
  // the cards in place.
  return (
    <ShopsDepartment
      id={id}
      contents={{ ...contents, reload }}
      isSearching={isSearching}
      bar={<SearchAndBack onSearch={() => setIsSearching((is) => !is)} />}
    >
      {services.loading && !services.data && (
        <ActivityIndicator color={refreshColor} style={styles.spinner} />
      )}
      {/* One offer to try again is enough. */}
      {services.failure && contents.data && (
        <LoadFailed text={errorText(services.failure)} onRetry={services.reload} />
      )}
      <CardRow
        data={services.data ?? []}
        renderItem={(category) => (
          <ClinicCategory
            category={category}
            onPress={() =>
              navigation.navigate('ProductListDarvo', {
                departmentId: id,
                subCategoryId: category.id,
                title: category.name,
              })
            }
          />
        )}
      />
    </ShopsDepartment>
  );
}

const styles = StyleSheet.create({
  // As high as the services, which will stand here.
  spinner: { height: 136 },
});
