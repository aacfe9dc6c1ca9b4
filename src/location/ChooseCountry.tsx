import type { ScreenProps } from '../core/routing/routes';
import { CountryModal } from './CountryModal';
import type { Country } from './records';
import { chooseCountry } from './servedPlace';

/** Changes the country. Whoever opened it finds the new one in the store. */
export function ChooseCountry({ navigation }: ScreenProps<'ChooseCountry'>) {
  const choose = (country: Country) => {
    chooseCountry(country);
    navigation.goBack();
  };

  return <CountryModal onSelect={choose} onHide={navigation.goBack} />;
}
