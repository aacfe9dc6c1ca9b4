import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { emptyAllCart, getCart } from '../cart/cartRequests';
import { loadCarts } from '../cart/carts';
import type { Cart } from '../cart/records';
import { Loader } from '../components/lists/Loader';
import { DeleteCartItem } from '../components/modals/DeleteCartItem';
import { AppSettings } from '../core/AppSettings';
import { strings } from '../core/localisation/Localization';
import { errorText } from '../core/request';
import type { ScreenProps } from '../core/routes';
import { defultStyles } from '../core/theme/Theme';
import { useBusy } from '../core/useBusy';
import { showAlert } from '../platform/showAlert';
import { addressText, buildingText } from './addressText';
import { LocationCard } from './LocationCard';
import { PreviousAddresses } from './PreviousAddresses';
import type { Address } from './records';
import { deliverTo } from './servedPlace';
import { useSavedAddresses } from './useSavedAddresses';

/** A change of address that waits until the customer has given up the carts. */
interface WaitingChange {
  carts: Cart[];
  change: () => void;
}

/** Changes the delivery address. Carts are filled for one address, so they have to go first. */
export function ChangeDelivery({ navigation }: ScreenProps<'ChangeDelivery'>) {
  const [waiting, setWaiting] = useState<WaitingChange>();

  const openMap = () => navigation.navigate('ChooseMapLocation', { from: 'ChangeDelivery' });
  const saved = useSavedAddresses(openMap);

  const [start, starting] = useBusy(async (change: () => void) => {
    const answer = await getCart(undefined, (failure) => showAlert(errorText(failure)));
    if (!answer || !navigation.isFocused()) return;
    if (answer.data.length) setWaiting({ carts: answer.data, change });
    else change();
  });

  const choose = (address: Address) => {
    if (address.id === AppSettings.getSelectedAddress()?.id) return navigation.goBack();
    start(() => {
      deliverTo(address);
      navigation.goBack();
    });
  };

  const [emptyCarts, emptying] = useBusy(async ({ carts, change }: WaitingChange) => {
    const answers = await emptyAllCart(carts);
    loadCarts();
    const left = carts.filter((_, index) => !answers[index]);
    if (left.length) {
      setWaiting({ carts: left, change });
      showAlert(strings('error'));
    } else {
      setWaiting(undefined);
      change();
    }
  });

  return (
    <SafeAreaView style={defultStyles.containerNew}>
      <PreviousAddresses saved={saved} top={30} onNewAddress={() => start(openMap)}>
        {(address) => (
          <LocationCard
            key={address.id}
            address={addressText(address)}
            addressDetails={buildingText(address)}
            noEdit
            noDelete
            onPress={() => choose(address)}
          />
        )}
      </PreviousAddresses>
      {(starting || emptying) && (
        <View style={StyleSheet.absoluteFill}>
          <Loader />
        </View>
      )}
      <DeleteCartItem
        isVisible={!!waiting && !emptying}
        fulltitle={strings('clear_cart')}
        yestitle={strings('Change')}
        onPressYes={() => waiting && emptyCarts(waiting)}
        notitle={strings('Cancel')}
        onPressClose={() => {
          setWaiting(undefined);
          navigation.goBack();
        }}
      />
    </SafeAreaView>
  );
}
