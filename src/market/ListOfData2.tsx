import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { ChoicePage } from './ChoicePage';

/** Answers a field of an ad with one of its values. */
export function ListOfData2({ navigation, route }: ScreenProps<'ListOfData2'>) {
  const { catValues, catId, title = strings('Choose the section') } = route.params;
  return (
    <ChoicePage
      items={catValues}
      title={title}
      onChoose={({ id, name }) =>
        navigation.navigate('AddProductToMarket2', { id, name, catId }, { merge: true })
      }
    />
  );
}
