/*
 * Loads departments and offers them around a middle tile. A tile leads to the page of its
 * department, the middle tile to the tabs as they open by themselves, and both go through the same
 * reset. Until an answer arrives the circle is drawn from an empty list, so the middle tile can
 * already be used while the request runs or after it has failed.
 */
import { StyleSheet, View } from 'react-native';

import { getCategories } from '../catalogue/catalogueRequests';
import type { Department } from '../catalogue/records';
import { CustomButton } from '../components/buttons/CustomButton';
import { Loader } from '../components/lists/Loader';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { errorText } from '../core/requests/request';
import { useAnswer } from '../core/requests/useAnswer';
import { pages } from '../core/routing/pages';
import type { ScreenProps } from '../core/routing/routes';
import { h } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { useMyColors } from '../core/theme/Theme';
import { CategoriesBigCircle } from './CategoriesBigCircle';
import { StartPage } from './StartPage';

/** The departments of the section that has just been chosen, and the way to its home. */
export function CategoriesOnBoard({ navigation }: ScreenProps<'CategoriesOnBoard'>) {
  const palette = useMyColors();
  const color = palette.white;
  const { data = [], loading, failure, reload } = useAnswer(getCategories);

  /** The tabs take the place of everything that has led to them. */
  const openTabs = (params?: object) => {
    // Without params HomeStack opens on its own first page. The reset drops the present history,
    // so the back key cannot return to this choice.
    const tabs = { routes: [{ name: 'HomeStack', params }] };
    navigation.reset({ routes: [{ name: 'TabNavigation', state: tabs }] });
  };

  const openDepartment = (department: Department) => {
    const page = pages().department(department);
    // The pair holds a page name and its params. With initial: false the first page of HomeStack
    // is put beneath the department, so there is something to go back to. For a department without
    // a page the tap does nothing.
    if (page) openTabs({ screen: page[0], params: page[1], initial: false });
  };

  return (
    <StartPage palette={palette}>
      <Text role="heading" style={[styles.title, { color }]}>
        {strings('market sections')}
      </Text>
      <Text role={failure && 'alert'} style={[styles.text, { color }]}>
        {failure ? errorText(failure) : strings('Choose the section you want to browse')}
      </Text>
      <View style={styles.state}>
        {loading && <Loader small closeOpacity color={color} />}
        {failure && <CustomButton opionalButton title={strings('Try again')} onPress={reload} />}
      </View>
      <CategoriesBigCircle
        data={data.map((department) => ({
          title: department.name,
          imageUri: department.image,
          onPress: () => openDepartment(department),
        }))}
        textColor={color}
        anyThingTitle={strings('More')}
        anyThingOnPress={() => openTabs()}
      />
    </StartPage>
  );
}

const styles = StyleSheet.create({
  title: { ...textStyles.title, marginTop: h(20), textAlign: 'center' },
  text: { ...textStyles.smallDetail, marginTop: 6, marginHorizontal: 16, textAlign: 'center' },
  state: { height: 44, justifyContent: 'center', marginTop: 8 },
});
