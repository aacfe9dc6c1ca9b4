/*
 * Lists the emirates of the country under a bar that leads back. A tapped emirate goes on to the
 * area page, and the answer travels back through nested callbacks: area page, this page, then
 * whoever opened it. At checkout only the emirate already being served is let through.
 */
import { View } from 'react-native';

import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { ApiClient } from '../core/requests/ApiClient';
import { useAnswer } from '../core/requests/useAnswer';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles } from '../core/theme/Theme';
import { countryName } from './countryName';
import { CountryTitle } from './CountryTitle';
import { getEmirates } from './locationRequests';
import { PlaceList } from './PlaceList';
import type { Emirate } from './records';

/** Asks for the emirate of a point on the map, then for its area. */
export function ChooseEmiraAfterMap({ navigation, route }: ScreenProps<'ChooseEmiraAfterMap'>) {
  const { choosenCountry, forCheckout, onChosen } = route.params;
  const emirates = useAnswer(getEmirates, choosenCountry);
  useTitle(strings('Country and Territory'));

  const choose = (emirate: Emirate) => {
    // Stops another emirate here, before the customer has to pick an area that the next page would
    // refuse anyway.
    if (forCheckout && emirate.id !== ApiClient.getEmirateId()) {
      return showError(strings('You cannot use different area for checkout'));
    }
    navigation.navigate('ChooseAreaAfterMap', {
      choosenCountry,
      emirate,
      forCheckout,
      // The area page has already closed itself when it calls this, so goBack closes the emirate
      // page, and the opener is in front when it gets the answer.
      onChosen: (served) => {
        navigation.goBack();
        onChosen(served);
      },
    });
  };

  return (
    <View style={defultStyles.container}>
      <CountryTitle
        title={countryName(choosenCountry)}
        imageUri={choosenCountry.img}
        onPress={navigation.goBack}
      />
      <PlaceList places={emirates} onChoose={choose} />
    </View>
  );
}
