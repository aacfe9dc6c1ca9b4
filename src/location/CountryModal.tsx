/*
 * Fills the places panel with one row for each country and hands the tapped one to the caller. It
 * doesn't close itself: the caller has to take it away after onSelect as well as after onHide.
 */
import { Loaded } from '../components/lists/Loaded';
import { useAnswerOfAny } from '../core/requests/useAnswer';
import { UAE } from '../core/UAE';
import { CountryAndRegionCard } from './CountryAndRegionCard';
import { countryName } from './countryName';
import { getCountries } from './locationRequests';
import { PlacesPanel } from './PlacesPanel';
import type { Country } from './records';

interface CountryModalProps {
  onSelect: (country: Country) => void;
  onHide: () => void;
}

/** The served countries, the United Arab Emirates first. */
export function CountryModal({ onSelect, onHide }: CountryModalProps) {
  // UAE is put in front of this answer unfiltered and ids serve as row keys, so the answer must
  // not hold it again.
  const countries = useAnswerOfAny(getCountries);

  return (
    <PlacesPanel onClose={onHide}>
      <Loaded answer={countries}>
        {(others) =>
          [UAE, ...others].map((country) => (
            <CountryAndRegionCard
              key={country.id}
              title={countryName(country)}
              imageUri={country.flag}
              onPress={() => onSelect(country)}
            />
          ))
        }
      </Loaded>
    </PlacesPanel>
  );
}
