/*
 * Offers the saved addresses and a way to the map. Choosing one first asks about the carts, then
 * moves the customer if they agree, and closes the page once there is a decision.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '../components/lists/Loader';
import { useBusy } from '../core/requests/useBusy';
import type { ScreenProps } from '../core/routing/routes';
import { defultStyles } from '../core/theme/Theme';
import { addressText, buildingText } from './addressText';
import { LocationCard } from './LocationCard';
import { moveTo } from './moveTo';
import { PreviousAddresses } from './PreviousAddresses';
import type { Address } from './records';
import { useCartQuestion } from './useCartQuestion';
import { useSavedAddresses } from './useSavedAddresses';

/** Changes the delivery address. */
export function ChangeDelivery({ navigation }: ScreenProps<'ChangeDelivery'>) {
  const { askToMove, question } = useCartQuestion();

  // `AddNewAdderess` returns to the first page of the stack when its `from` has this value.
  const openMap = () => navigation.navigate('ChooseMapLocation', { from: 'ChangeDelivery' });
  const saved = useSavedAddresses(openMap);

  // The answer has three cases: true moves and goes back, false goes back without moving, and
  // undefined leaves the page open for another choice.
  const [choose, choosing] = useBusy(async (address: Address) => {
    const isMoving = await askToMove(address);
    if (isMoving) moveTo(address);
    if (isMoving !== undefined) navigation.goBack();
  });

  // `choosing` lasts while the question waits for its answer, so the loader is drawn only when no
  // question is open.
  return (
    <SafeAreaView style={defultStyles.containerNew}>
      <PreviousAddresses saved={saved} top={30} onNewAddress={openMap}>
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
      {choosing && !question && (
        <View style={StyleSheet.absoluteFill}>
          <Loader />
        </View>
      )}
      {question}
    </SafeAreaView>
  );
}
