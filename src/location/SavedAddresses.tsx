import { useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { kindOf } from '../catalogue/departmentKinds';
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { asList } from '../components/lists/asList';
import { ItemList } from '../components/lists/ItemList';
import { ApiClient } from '../core/ApiClient';
import { strings } from '../core/localisation/Localization';
import { tellFailure } from '../core/messages';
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
import { isComplete } from './servedPlace';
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
    editAddress(
      { address_id: id, is_default: 1 },
      () =>
        saved.update((addresses) =>
          addresses.map((address) => ({ ...address, is_default: address.id === id })),
        ),
      tellFailure(),
    );

  const choose = (address: Address) => {
    if (!forCheckout) return change(() => makeDefault(address));
    dispatch({ type: CartActionTypes.SET_ADDRESS, data: address });
    navigation.goBack();
  };

  const isListed = (address: Address) =>
    isComplete(address) && (!forCheckout || address.branch.id === ApiClient.getBranchId());

  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        {...asList(saved)}
        items={saved.data?.filter(isListed)}
        keyOf={({ id }) => String(id)}
        showNoData={false}
        renderItem={({ item: address }) => (
          <LocationCard
            address={addressText(address)}
            addressDetails={buildingText(address)}
            checked={address.is_default}
            onPress={() => choose(address)}
            onEdite={() => navigation.navigate('AddNewAdderess', { addressObj: address, type })}
            onDelete={() => change(() => remove(address))}
          />
        )}
        footer={
          <PrimaryButton
            title={strings('Add a new location')}
            onPress={() => navigation.navigate('AddNewAdderess', { isGiftAddress, type })}
          />
        }
        contentContainerStyle={styles.page}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, padding: 16 } });
