import { useLayoutEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';

import { kindOf } from '../catalogue/departmentKinds';
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { Loaded } from '../components/lists/Loaded';
import { ApiClient } from '../core/ApiClient';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { dispatch } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { defultStyles, myColors } from '../core/theme/Theme';
import { useBusy } from '../core/useBusy';
import { useTitle } from '../core/useTitle';
import { editAddress } from './addressRequests';
import { addressText, buildingText } from './addressText';
import { LocationCard } from './LocationCard';
import type { Address } from './records';
import { useAddressBook } from './useAddressBook';

/** The address book. At checkout it gives an address of the current branch to the order. */
export function SavedAddresses({ navigation, route }: ScreenProps<'SavedAddresses'>) {
  const { type, department } = route.params ?? {};
  const forCheckout = type === 'Checkout';
  const isGiftAddress = kindOf(department) === 'gift';
  const { saved, remove } = useAddressBook();

  const [change, changing] = useBusy((request: () => Promise<unknown>) => request());

  useTitle(strings('My saved addresses'));
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => changing && <ActivityIndicator color={myColors.primary} />,
    });
  }, [navigation, changing]);

  const makeDefault = ({ id }: Address) =>
    editAddress({ address_id: id, is_default: 1 }, () =>
      saved.update((addresses) =>
        addresses.map((address) => ({ ...address, is_default: address.id === id })),
      ),
    );

  const choose = (address: Address) => {
    if (!forCheckout) return change(() => makeDefault(address));
    dispatch({ type: CartActionTypes.SET_ADDRESS, data: address });
    navigation.goBack();
  };

  const isListed = ({ building_number, apartment_num, branch }: Address) =>
    !!building_number &&
    !!apartment_num &&
    !!branch?.name &&
    (!forCheckout || branch.id === ApiClient.getBranchId());

  return (
    <ScrollView style={defultStyles.containerNew} contentContainerStyle={styles.page}>
      <Loaded answer={saved}>
        {(addresses) =>
          addresses
            .filter(isListed)
            .map((address) => (
              <LocationCard
                key={address.id}
                address={addressText(address)}
                addressDetails={buildingText(address)}
                checked={address.is_default}
                onPress={() => choose(address)}
                onEdite={() => navigation.navigate('AddNewAdderess', { addressObj: address, type })}
                onDelete={() => change(() => remove(address))}
              />
            ))
        }
      </Loaded>
      <PrimaryButton
        title={strings('Add a new location')}
        onPress={() => navigation.navigate('AddNewAdderess', { isGiftAddress, type })}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, gap: 16, padding: 16 } });
