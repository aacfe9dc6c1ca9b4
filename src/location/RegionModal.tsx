/*
 * Lets the customer pick an area of one emirate in a panel. The areas come from the owner or, if
 * it has none, from a request, and both ways end in one answer that Loaded draws. The typed text
 * narrows the list on the device, without asking the server again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FieldBox } from '../components/fields/FieldBox';
import { FormStyles } from '../components/FormStyles';
import { Loaded } from '../components/lists/Loaded';
import { TextInput } from '../components/TextInput';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { getRegions } from './locationRequests';
import { PlacesPanel } from './PlacesPanel';
import type { Country, Emirate, Region } from './records';
import { RegionCard } from './RegionCard';

interface RegionModalProps {
  country: Country;
  /**
   * Its id goes into the request; with areas given it isn't used.
   */
  emirate: Emirate;
  /** Saves loading them. */
  areas?: Region[];
  /**
   * Gets the whole area, not just its id. The panel doesn't hide itself after a choice, so closing
   * it is up to the owner.
   */
  onSelect: (area: Region) => void;
  onHide: () => void;
}

const SAUDI_ARABIA = 2;

/** The areas of an emirate. */
export function RegionModal({ country, emirate, areas, onSelect, onHide }: RegionModalProps) {
  // The hook runs on every render, as React requires, and gets undefined in place of the request
  // when there is nothing to load. An empty list of areas counts as none and is loaded.
  const answer = useAnswer(areas?.length ? undefined : getRegions, emirate.id, country);
  const known = areas?.length ? { ...answer, data: areas } : answer;
  // Stays empty where there is no search field, and since every name includes the empty string,
  // the whole list then shows.
  const [sought, setSought] = useState('');
  // Its provinces have too many areas to look through.
  const isSearchable = country.id === SAUDI_ARABIA;

  const search = (
    <FieldBox style={[FormStyles.inputView, styles.search]}>
      <TextInput
        value={sought}
        onChangeText={setSought}
        aria-label={strings('Search')}
        placeholder={strings('Search')}
        placeholderTextColor={myColors.textPrimary}
        returnKeyType="search"
        style={styles.searchText}
      />
    </FieldBox>
  );

  return (
    <PlacesPanel onClose={onHide} search={isSearchable && search}>
      <Loaded answer={known}>
        {(list) =>
          list
            .filter(({ name }) => name.toLowerCase().includes(sought.toLowerCase()))
            .map((area) => (
              <RegionCard key={area.id} title={area.name} onPress={() => onSelect(area)} />
            ))
        }
      </Loaded>
    </PlacesPanel>
  );
}

const styles = StyleSheet.create({
  searchText: { fontFamily: myfonts.Regular, fontSize: 14, color: '#171717' },

  search: { width: 'auto', marginHorizontal: 12, marginBottom: 12 },
});
