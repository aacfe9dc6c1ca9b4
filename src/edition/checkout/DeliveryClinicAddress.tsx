/*
 * Lists the customer's saved addresses within the served area, marks one and puts it into the
 * store before the review page opens. The mark is derived on each render from the store, the
 * address in force and the list, so there is no local state to keep in step. Adding and editing
 * happen on another page, while deleting goes through the address book.
 */
import { View } from 'react-native';

import { CheckoutStep } from '../../checkout/perCart/CheckoutStep';
import { SectionHeader } from '../../checkout/SectionHeader';
import { useOwnCarts } from '../../checkout/useOwnCarts';
import { ChooseLocationCartDarvo } from '../../components/buttons/ChooseLocationCartDarvo';
import { Needed } from '../../components/fields/Needed';
import { Loaded } from '../../components/lists/Loaded';
import { useSelectedAddress } from '../../core/AppSettings';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { dispatch, useAppSelector } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import type { Address } from '../../location/records';
import { isComplete, isElsewhere } from '../../location/servedPlace';
import { useAddressBook } from '../../location/useAddressBook';
import { AddressLocationCard } from '../account/AddressLocationCard';

/** Asks at which of the customer's addresses the animal is. */
export function DeliveryClinicAddress({
  navigation,
  route: { params },
}: ScreenProps<'DeliveryClinicAddress'>) {
  useTitle(strings('Delivery'));
  const carts = useOwnCarts(params.seletctedDepartmentcartItems);
  const { saved, isChanging, remove } = useAddressBook();
  // The choice made for this checkout, which is kept apart from the address in force in the app.
  const chosen = useAppSelector(({ cart }) => cart.selectedAddress);
  const inForce = useSelectedAddress();

  // The clinic comes from where the customer is served.
  const near = (saved.data ?? []).filter((one) => isComplete(one) && !isElsewhere(one));
  // The choice comes first, then the address in force, then the last of the list. With ids 3, 7
  // and 9 in the list, a choice of 5 and 7 in force, 7 is marked; if neither is in the list, it is
  // 9. Looking only in the list means that a deleted address loses its mark. An empty list leaves
  // nothing marked, which the step reports as missing.
  const marked =
    near.find(({ id }) => id === chosen?.id) ??
    near.find(({ id }) => id === inForce?.id) ??
    near.at(-1);
  const choose = (data?: Address) => dispatch({ type: CartActionTypes.SET_ADDRESS, data });

  // The marked address may come from the fallbacks without a press, so it has to be stored here
  // for the review to find it.
  const goOn = () => {
    choose(marked);
    navigation.navigate('ReviewAndPayClinic', params);
  };

  // The radio cards compare by identity, which works because the marked address is taken from the
  // very list that is drawn.
  return (
    <CheckoutStep
      carts={carts}
      answer={saved}
      missing={[
        !marked && { row: 'address', text: strings('Please select your delivery address') },
      ]}
      button={strings('next')}
      goOn={goOn}
    >
      <SectionHeader title={strings('Delivery')} iconSvgName="DeliveryLocationDarvo" />
      <Loaded answer={saved}>
        {() => (
          <View role="radiogroup" aria-label={strings('Delivery')} style={{ gap: 12 }}>
            {near.map((address) => (
              <AddressLocationCard
                key={address.id}
                enapleSwipe
                data={address}
                checked={address === marked}
                onPress={() => choose(address)}
                onEdite={() =>
                  navigation.navigate('AddNewAdderess', { addressObj: address, type: 'Checkout' })
                }
                onDelete={() => remove(address)}
                isWaiting={isChanging}
              />
            ))}
          </View>
        )}
      </Loaded>
      <Needed name="address">
        <ChooseLocationCartDarvo
          width="100%"
          title={strings('Add a new location')}
          onPress={() => navigation.navigate('AddNewAdderess', { type: 'Checkout' })}
        />
      </Needed>
    </CheckoutStep>
  );
}
