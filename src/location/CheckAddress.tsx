/*
 * Shows the saved addresses as cards and goes on to the tabs once a delivery address is settled.
 * An effect leaves straight away when the settings already hold a selected address. Otherwise a
 * tap on a card runs the cart question, then deliverTo, then the navigation, in that order. New
 * addresses take another road, through the map page, which gets the tabs as its next page.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { CustomHeader } from '../components/headers/CustomHeader';
import { AppSettings } from '../core/AppSettings';
import { useBusy } from '../core/requests/useBusy';
import type { ScreenProps } from '../core/routing/routes';
import { defultStyles } from '../core/theme/Theme';
import { AddressCard } from './AddressCard';
import { areaText, buildingText, streetText } from './addressText';
import { PreviousAddresses } from './PreviousAddresses';
import type { Address } from './records';
import { deliverTo } from './servedPlace';
import { useCartQuestion } from './useCartQuestion';
import { useSavedAddresses } from './useSavedAddresses';

/** Stands between sign-in and the tabs, and lets nobody on without an address to deliver to. */
export function CheckAddress({ navigation }: ScreenProps<'DrawerNavigation'>) {
  const saved = useSavedAddresses(() => navigation.navigate('AddressChoose'));

  const goOn = () => navigation.navigate('TabNavigation');
  const { askToMove, question } = useCartQuestion();
  const [choose] = useBusy(async (address: Address) => {
    // Without consent nothing has changed yet: the delivery address stays as it was and so does
    // this page.
    if (!(await askToMove(address))) return;
    deliverTo(address);
    goOn();
  });

  // Only in front: otherwise it would close a page that a link has opened over the tabs.
  const isFocused = useIsFocused();
  // As an effect event it sees the latest goOn without being a dependency, so a new render alone
  // doesn't navigate.
  const goOnIfServed = useEffectEvent(() => {
    if (AppSettings.getSelectedAddress()) goOn();
  });
  useEffect(() => {
    // Runs at mounting and at each change of focus, so an address selected on another page leads
    // on as soon as this one is in front again.
    if (isFocused) goOnIfServed();
  }, [isFocused]);

  return (
    <View style={defultStyles.containerNew}>
      {isFocused && <StatusBar style="light" />}
      <CustomHeader isAbsolute />
      <PreviousAddresses
        saved={saved}
        top={220}
        onNewAddress={() =>
          navigation.navigate('ChooseMapLocation', { nextPage: 'TabNavigation', enableBack: true })
        }
      >
        {(address) => (
          <AddressCard
            key={address.id}
            address={streetText(address)}
            addressDetailsTxt={areaText(address)}
            addressDetails={buildingText(address)}
            onPress={() => choose(address)}
          />
        )}
      </PreviousAddresses>
      {question}
    </View>
  );
}
