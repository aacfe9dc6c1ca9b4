import { View } from 'react-native';

import { ApiClient } from '../core/ApiClient';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import type { ScreenProps } from '../core/routes';
import { defultStyles } from '../core/theme/Theme';
import { useAnswer } from '../core/useAnswer';
import { useTitle } from '../core/useTitle';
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
    if (forCheckout && emirate.id !== ApiClient.getEmirateId()) {
      return showError(strings('You cannot use different area for checkout'));
    }
    navigation.navigate('ChooseAreaAfterMap', {
      choosenCountry,
      emirate,
      forCheckout,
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
