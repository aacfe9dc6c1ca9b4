/*
 * Loads the delivery points of the current emirate, lets one be chosen and passes it to the
 * checkout. The screen keeps just the id that was pressed and works out the point from the loaded
 * list on each render. That point goes down to `PickupPointList` as the checked one and on to
 * `openCheckout` when the customer continues.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getDeliveryPoints } from '../cart/delivery/deliveryRequests';
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { useAppSelector } from '../core/store/appStore';
import { textStyles } from '../core/theme/textStyles';
import { defultStyles } from '../core/theme/Theme';
import { openCheckout } from './openCheckout';
import { PickupPointList } from './PickupPointList';
import { useOwnCarts } from './useOwnCarts';

/** Asks where a sacrifice is picked up. The first point is chosen until another one is. */
export function PickupPoints({ navigation, route }: ScreenProps<'PickupPoints'>) {
  // An emirate without an id is asked for as 0, so the request gets a number in either case.
  const emirateId = useAppSelector(({ address }) => address.currentEmirate.id ?? 0);
  const points = useAnswer(getDeliveryPoints, emirateId);
  // Undefined until a row is pressed, which lets the default below apply.
  const [chosenId, setChosenId] = useState<number>();
  // With points 4 and 9, no press gives 4 and a press on 9 gives 9. If a later answer lacks 9, the
  // choice falls back to its first point. Without data or with an empty list it is undefined, and
  // the button to continue isn't drawn.
  const chosen = points.data?.find(({ id }) => id === chosenId) ?? points.data?.[0];
  useOwnCarts(route.params.seletctedDepartmentcartItems);
  useTitle(strings('Review Order'));

  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.containerNew}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={textStyles.paragraph}>{strings('View delivery points list')}</Text>
        <PickupPointList
          points={points}
          chosen={chosen}
          onChoose={(point) => setChosenId(point.id)}
        />
      </ScrollView>
      {chosen && (
        <View style={styles.dock}>
          <PrimaryButton
            title={strings('Continue')}
            onPress={() => openCheckout(navigation, route.params, chosen)}
          />
        </View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  dock: { padding: 16 },
});
