import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { useAppSelector } from '../core/store/appStore';
import { MapPicker } from './MapPicker';
import { pointOf } from './pointOnMap';

/** Where guests, and customers with a new address, say where they are served. */
export function ChooseMapLocation({ navigation, route }: ScreenProps<'ChooseMapLocation'>) {
  const { nextPage, from, enableBack } = route.params ?? {};
  const country = useAppSelector(({ address }) => address.currentCountry);

  /** Guests who were asked to sign in inside a tab are back at the page that asked. */
  const leaveSignIn = () => {
    const { routes } = navigation.getState();
    const signIn = routes.findIndex(({ name }) => name === 'Login');
    if (signIn > 0) navigation.pop(routes.length - signIn);
    else navigation.getParent()?.goBack();
  };

  const leadOn = () => {
    if (nextPage) {
      leaveSignIn();
      navigation.navigate(nextPage);
    } else if (from === 'ChangeDelivery') {
      navigation.navigate('AddNewAdderess', { from });
    } else {
      navigation.goBack();
    }
  };

  return (
    <MapPicker
      navigation={navigation}
      start={pointOf(country)}
      locates="each time"
      searchHint={strings('What are you looking for?')}
      confirmTitle={strings('Confirm')}
      showBack={enableBack}
      onChosen={leadOn}
    />
  );
}
