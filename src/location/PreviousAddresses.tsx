/*
 * Shows the address page in one of three states: a loader while the answer is on its way, the list
 * of complete addresses, or a notice with a retry. Addresses lacking a region, emirate or branch
 * are dropped before the choice, so a customer who has only such ones sees the notice. The owner
 * passes in both the answer and the drawing of each address; this component keeps no state.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Button } from '../components/buttons/Button';
import { Loader } from '../components/lists/Loader';
import { LoadFailed } from '../components/lists/LoadFailed';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { errorText } from '../core/requests/request';
import type { Answer } from '../core/requests/useAnswer';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import type { Address } from './records';
import { isComplete } from './servedPlace';

interface PreviousAddressesProps {
  saved: Answer<Address[]>;
  /** The room above the title. */
  top: number;
  onNewAddress: () => void;
  /**
   * Goes straight to map, so the element it returns has to carry its own key.
   */
  children: (address: Address) => ReactNode;
}

/** The saved addresses that can be delivered to, and the way to a new one. */
export function PreviousAddresses({ saved, top, onNewAddress, children }: PreviousAddressesProps) {
  const { data, loading, failure, reload } = saved;
  // Returns before the page is built, so the button for a new address is missing too until loading
  // ends.
  if (loading) return <Loader animationLoader closeOpacity />;
  const addresses = data?.filter(isComplete) ?? [];

  // The length decides, not the failure: addresses that are still held stay on show even if the
  // answer also carries a failure. The button stands outside the choice, so a new address can be
  // added after a failed load.
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingTop: top }]}>
      {addresses.length ? (
        <>
          <Text role="heading" style={styles.title}>
            {strings('Select from your previous addresses')}
          </Text>
          {addresses.map(children)}
        </>
      ) : (
        <LoadFailed text={failure ? errorText(failure) : strings('No Address')} onRetry={reload} />
      )}
      <Button
        title={strings('New Address')}
        onPress={onNewAddress}
        style={styles.button}
        titleStyle={styles.buttonTitle}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 18, paddingBottom: 50 },
  title: { fontFamily: myfonts.Medium, fontSize: 16, lineHeight: 24, color: '#262626' },
  button: {
    minHeight: 50,
    marginTop: 8,
    marginHorizontal: 18,
    borderRadius: 25,
    backgroundColor: myColors.primary,
  },
  buttonTitle: { fontFamily: myfonts.Regular, fontSize: 16, color: myColors.white },
});
