import { leaveSignIn } from '../auth/leaveSignIn';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { useAppSelector } from '../core/store/appStore';
import { MapPicker } from './MapPicker';
import { pointOf } from './pointOnMap';
import { serveAt, type MapPlace } from './servedPlace';
import { useCartQuestion } from './useCartQuestion';

/** Where guests, and customers with a new address, say where they are served. */
export function ChooseMapLocation({ navigation, route }: ScreenProps<'ChooseMapLocation'>) {
  const { nextPage, from, enableBack } = route.params ?? {};
  const country = useAppSelector(({ address }) => address.currentCountry);

  const { askToMove, question } = useCartQuestion();

  const leadOn = async (place: MapPlace) => {
    // Whoever leaves the form without an address is served as before.
    if (from) return navigation.navigate('AddNewAdderess', { from, place });
    if (!(await askToMove(place, place.country))) return;
    serveAt(place);
    if (nextPage) {
      // Guests who were asked to sign in inside a tab are back at the page that asked.
      leaveSignIn(navigation);
      navigation.navigate(nextPage);
    } else {
      navigation.goBack();
    }
  };

  return (
    <>
      <MapPicker
        navigation={navigation}
        start={pointOf(country)}
        locates="each time"
        searchHint={strings('What are you looking for?')}
        confirmTitle={strings('Confirm')}
        showBack={enableBack}
        onChosen={leadOn}
      />
      {question}
    </>
  );
}
