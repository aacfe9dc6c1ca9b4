/*
 * Lists the complete addresses of a book that the calling page supplies, and leaves to that page
 * how an address looks and what the button does. The list and the busy sign in the header both
 * follow the state of `book`.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { asList } from '../components/lists/asList';
import { ItemList } from '../components/lists/ItemList';
import { NoData } from '../components/lists/NoData';
import { strings } from '../core/localisation/Localization';
import { useTitle } from '../core/routing/useTitle';
import { useMyColors } from '../core/theme/Theme';
import type { Address } from './records';
import { isComplete } from './servedPlace';
import type { useAddressBook } from './useAddressBook';

interface AddressBookProps {
  /**
   * The page calls the hook and passes its result, so page and list share one state.
   */
  book: ReturnType<typeof useAddressBook>;
  /** Some pages have no use for all of them. */
  isListed?: (address: Address) => boolean;
  renderAddress: (address: Address) => ReactElement;
  /** Adds another one. */
  button: ReactElement;
  /** Where there is none, the page says so, above the button. */
  showNoData?: boolean;
}

/** The page of the customer's addresses. */
export function AddressBook({
  book: { saved, isChanging },
  isListed = () => true,
  renderAddress,
  button,
  showNoData = false,
}: AddressBookProps) {
  const navigation = useNavigation();
  const { refreshColor } = useMyColors();
  useTitle(strings('My saved addresses'));
  // The spinner lives in the navigator's header, outside this component, so it has to be set again
  // whenever `isChanging` or the colour changes. A layout effect does so before the screen is
  // painted.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => isChanging && <ActivityIndicator color={refreshColor} />,
    });
  }, [navigation, isChanging, refreshColor]);

  // Stays undefined until there is data. The footer compares the length with 0, so it reports no
  // addresses only once an answer has come and nothing passed both filters.
  const listed = saved.data?.filter((address) => isComplete(address) && isListed(address));

  // The list's own empty notice is switched off because the footer shows one above the button.
  return (
    <ItemList
      {...asList(saved)}
      items={listed}
      keyOf={({ id }) => String(id)}
      showNoData={false}
      renderItem={({ item }) => renderAddress(item)}
      footer={
        <View style={styles.end}>
          {showNoData && listed?.length === 0 && <NoData top />}
          {button}
        </View>
      }
      contentContainerStyle={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { gap: 16, padding: 16 }, end: { gap: 16 } });
