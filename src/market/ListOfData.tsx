/*
 * Loads the kinds of one category, lists them for choosing and hands the pick to the page that
 * asked, through a callback in the route's params.
 */
import { getSubCategory } from '../catalogue/catalogueRequests';
import { asList } from '../components/lists/asList';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import type { ScreenProps } from '../core/routing/routes';
import { ChoicePage } from './ChoicePage';

/** Gives a form one of the kinds of a category. */
export function ListOfData({ navigation, route }: ScreenProps<'ListOfData'>) {
  const { category_id, title = strings('Choose the section'), onChooseSubCategory } = route.params;
  const kinds = useAnswer(getSubCategory, category_id);

  return (
    <ChoicePage
      {...asList(kinds)}
      title={title}
      onChoose={({ id, name }) => {
        // The form gets its answer before this page leaves; without a callback the page just
        // closes.
        onChooseSubCategory?.(id, name);
        navigation.goBack();
      }}
    />
  );
}
