/*
 * Shows a calling code that opens a searchable dialog of countries. The list is fetched on the
 * first opening and then kept in this component's state, so another picker on the screen fetches
 * its own. A pick is remembered here, closes the dialog and goes to the owner through `onSelect`.
 * The label is worked out afresh on each render from the owner's code, the pick and the app's
 * country.
 */
import { useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useCountry } from '../../core/AppSettings';
import { countryRules } from '../../core/countries';
import { isRTL, strings } from '../../core/localisation/Localization';
import { ApiClient } from '../../core/requests/ApiClient';
import { id, list, record, text } from '../../core/requests/readers';
import { errorText, request } from '../../core/requests/request';
import { myfonts } from '../../core/theme/myfonts';
import { screenHeight, screenWidth } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { FormStyles } from '../FormStyles';
import { KalvoraSVG } from '../icons/KalvoraSVG';
import { Dialog } from '../modals/Dialog';
import { Picture } from '../Picture';
import { Text } from '../Text';
import { TextInput } from '../TextInput';
import { Touchable } from '../Touchable';
import { FieldBox } from './FieldBox';

export interface CallingCodeCountry {
  id: number;
  flag_url?: string;
  name_en?: string;
  name_ar?: string;
  /** Its letters, such as "AE". */
  code: string;
  phone_code: string;
}
/**
 * The type and this reader may share a name because types and values are looked up separately. It
 * names just the required fields; code that uses the flag or the names must cope without them.
 */
const CallingCodeCountry = record<CallingCodeCountry>({ id, code: text, phone_code: text });

interface CountryCodeModalProps {
  /** The calling code that its field keeps; without it the one chosen here shows. */
  callingCode?: string;
  onSelect?: (country: CallingCodeCountry) => void;
  /** The arrow beside the code. */
  arrow?: ReactNode;
}

/**
 * A country without a name in the current language gives an empty text: it stays in the full list
 * but drops out of a search.
 */
const nameOf = ({ name_ar = '', name_en = '' }: CallingCodeCountry) => (isRTL ? name_ar : name_en);
/**
 * Matches anywhere in the name and ignores case, so "emi" finds "United Arab Emirates". The
 * parameter `text` hides the imported reader of that name in here.
 */
const hasIn = (text: string) => (country: CallingCodeCountry) =>
  nameOf(country).toLowerCase().includes(text.toLowerCase());

/** A calling code that opens the list of all countries. */
export function CountryCodeModal({ callingCode, onSelect, arrow }: CountryCodeModalProps) {
  const country = useCountry();
  const [countries, setCountries] = useState<CallingCodeCountry[]>([]);
  /** They are asked for once, and again only after a failure. */
  const [asked, setAsked] = useState(false);
  // Doubles as the text of an empty list, so a search without a match shows it too, blank unless
  // the request failed.
  const [failure, setFailure] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState<CallingCodeCountry>();

  // The owner's code goes first: if it stays at "44", picking a country with "971" leaves "44" on
  // the label. `??` passes over missing values alone, so an empty text from the owner is shown as
  // it is.
  const label = callingCode ?? chosen?.phone_code ?? countryRules(country.id).callingCode;
  // One letter would match too much to help, so filtering starts at two. Spaces count, as the text
  // isn't trimmed.
  const shown = search.length < 2 ? countries : countries.filter(hasIn(search));

  const open = () => {
    setIsOpen(true);
    if (asked) return;
    // Set before the answer arrives, so closing and reopening the dialog meanwhile doesn't send a
    // second request. The old failure is cleared along with it, so it isn't shown during the new
    // attempt.
    setAsked(true);
    setFailure('');
    request(
      ApiClient.get('countries'),
      list(CallingCodeCountry),
      ({ data }) => setCountries(data),
      (reason) => {
        setFailure(errorText(reason));
        // Allows the next opening to ask again; the dialog doesn't retry while it stays open.
        setAsked(false);
      },
    );
  };

  // Clears the search as well, so the next opening shows the full list. Closing the dialog without
  // a pick leaves the search text in place.
  const choose = (picked: CallingCodeCountry) => {
    setChosen(picked);
    setIsOpen(false);
    setSearch('');
    onSelect?.(picked);
  };

  // The mark in the list follows `chosen`, the pick made here, and not the owner's `callingCode`.
  return (
    <>
      <Touchable
        small
        label={`${strings('Select Country Code')}, ${label}`}
        onPress={open}
        style={styles.label}
      >
        <Text style={textStyles.text}>{label}</Text>
        {arrow}
      </Touchable>
      <Dialog
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        label={strings('Select Country Code')}
        backdrop="rgba(38, 74, 43,0.4)"
        style={styles.panel}
      >
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {strings('Select Country Code')}
          </Text>
          <KalvoraSVG
            source="CloseIcon"
            accessibilityLabel={strings('Close')}
            onPress={() => setIsOpen(false)}
          />
        </View>
        <FieldBox style={[FormStyles.inputView, styles.search]}>
          <TextInput
            value={search}
            onChangeText={setSearch}
            placeholder={strings('Search')}
            placeholderTextColor="#898989"
            style={styles.searchText}
          />
        </FieldBox>
        <FlatList
          data={shown}
          keyExtractor={({ id }) => String(id)}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <Touchable
              role="radio"
              aria-checked={item.id === chosen?.id}
              onPress={() => choose(item)}
              style={[styles.row, item.id === chosen?.id && styles.chosen]}
            >
              <Picture uri={item.flag_url} style={styles.flag} />
              <Text style={styles.name}>{nameOf(item)}</Text>
              <Text style={textStyles.text}>{item.code}</Text>
            </Touchable>
          )}
          ListEmptyComponent={<Text style={styles.failure}>{failure}</Text>}
        />
      </Dialog>
    </>
  );
}

const styles = StyleSheet.create({
  label: {
    minWidth: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
  },
  panel: {
    width: screenWidth - 32,
    height: screenHeight * 0.7,
    paddingVertical: 16,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
  },
  title: { ...textStyles.title, flexShrink: 1 },
  search: { width: 'auto', marginHorizontal: 16, marginVertical: 12, paddingHorizontal: 12 },
  searchText: { ...textStyles.field, minHeight: 42, fontSize: 14 },
  row: {
    height: 53,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#E5E5E5',
    borderRadius: 8,
  },
  chosen: { borderColor: '#0A4C26' },
  flag: { width: 27, height: 18 },
  name: { ...textStyles.text, flex: 1 },
  failure: { margin: 24, fontFamily: myfonts.Regular, textAlign: 'center', color: '#737373' },
});
