/*
 * Loads the areas of the emirate named in the route and lists them. A tap hands the chosen area to
 * the callback from the route parameters and closes the page, so nothing is stored here.
 */
import { View } from 'react-native';

import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import type { ScreenProps } from '../core/routing/routes';
import { useClosePage } from '../core/routing/useClosePage';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles } from '../core/theme/Theme';
import { getRegions } from './locationRequests';
import { PlaceList } from './PlaceList';
import type { Region } from './records';

/** Gives one of an emirate's areas back to a form. */
export function ChooseArea({ route }: ScreenProps<'ChooseArea'>) {
  const { emirate, country, onSelectArea } = route.params;
  const areas = useAnswer(getRegions, emirate.id, country);
  const close = useClosePage();
  useTitle(strings('Country and Territory'));

  const choose = (area: Region) => {
    // The form gets its area before the page closes, while both are still there.
    onSelectArea(area);
    close();
  };

  return (
    <View style={defultStyles.container}>
      <PlaceList places={areas} onChoose={choose} />
    </View>
  );
}
