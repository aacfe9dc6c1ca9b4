/*
 * Shows the address book and decides what a tap on an address does. Outside checkout the tap makes
 * the address the default one; at checkout it hands the address to the order through the store and
 * returns to the screen before. The book from useAddressBook does the changing and removing, while
 * the form for adding or editing is a screen of its own.
 */
import { View } from 'react-native';

import { kindOf } from '../catalogue/departmentKinds';
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { strings } from '../core/localisation/Localization';
import { ApiClient } from '../core/requests/ApiClient';
import type { ScreenProps } from '../core/routing/routes';
import { dispatch } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { defultStyles } from '../core/theme/Theme';
import { AddressBook } from './AddressBook';
import { addressText, buildingText } from './addressText';
import { LocationCard } from './LocationCard';
import type { Address } from './records';
import { useAddressBook } from './useAddressBook';

/** The address book. At checkout it gives an address of the current branch to the order. */
export function SavedAddresses({ navigation, route }: ScreenProps<'SavedAddresses'>) {
  const { type, department } = route.params ?? {};
  const forCheckout = type === 'Checkout';
  // Only a new address is told this; one being edited is passed on without it.
  const isGiftAddress = kindOf(department) === 'gift';
  const book = useAddressBook();

  const choose = (address: Address) => {
    // Returns here, so an order that is being made is not touched by a change of the default.
    if (!forCheckout) return book.change(() => book.makeDefault(address));
    dispatch({ type: CartActionTypes.SET_ADDRESS, data: address });
    navigation.goBack();
  };

  // At checkout only addresses whose branch id equals the one in ApiClient are listed, so the
  // order can't be given an address of another branch here. Both ways to the form pass the type
  // on, so it knows whether it was opened from checkout.
  return (
    <View style={defultStyles.containerNew}>
      <AddressBook
        book={book}
        isListed={({ branch }) => !forCheckout || branch?.id === ApiClient.getBranchId()}
        renderAddress={(address) => (
          <LocationCard
            address={addressText(address)}
            addressDetails={buildingText(address)}
            checked={address.is_default}
            onPress={() => choose(address)}
            onEdite={() => navigation.navigate('AddNewAdderess', { addressObj: address, type })}
            onDelete={() => book.remove(address)}
          />
        )}
        button={
          <PrimaryButton
            title={strings('Add a new location')}
            onPress={() => navigation.navigate('AddNewAdderess', { isGiftAddress, type })}
          />
        }
      />
    </View>
  );
}
