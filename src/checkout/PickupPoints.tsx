import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { DeliveryPointCard } from '../cart/delivery/DeliveryPointCard';
import { getDeliveryPoints } from '../cart/delivery/deliveryRequests';
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { Loaded } from '../components/lists/Loaded';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { useAppSelector } from '../core/store/appStore';
import { textStyles } from '../core/theme/textStyles';
import { defultStyles, myColors } from '../core/theme/Theme';
import { useAnswer } from '../core/useAnswer';
import { useTitle } from '../core/useTitle';
import { openCheckout } from './openCheckout';
import { useOwnCarts } from './useOwnCarts';

/** Asks where a sacrifice is picked up. The first point is chosen until another one is. */
export function PickupPoints({ navigation, route }: ScreenProps<'PickupPoints'>) {
  const { id: emirateId = 0, name } = useAppSelector(({ address }) => address.currentEmirate);
  const points = useAnswer(getDeliveryPoints, emirateId);
  const [chosenId, setChosenId] = useState<number>();
  const chosen = points.data?.find(({ id }) => id === chosenId) ?? points.data?.[0];
  useOwnCarts(route.params.seletctedDepartmentcartItems);
  useTitle(strings('Review Order'));

  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.containerNew}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={textStyles.paragraph}>{strings('View delivery points list')}</Text>
        <Loaded answer={points}>
          {(data) => (
            <View style={styles.card}>
              <Text style={textStyles.paragraph}>{name}</Text>
              {!data.length && (
                <Text style={textStyles.paragraph}>{strings('No available delivery points')}</Text>
              )}
              <View role="radiogroup" aria-label={name} style={styles.points}>
                {data.map((point) => (
                  <DeliveryPointCard
                    key={point.id}
                    {...point}
                    row
                    checked={point === chosen}
                    onPress={() => setChosenId(point.id)}
                  />
                ))}
              </View>
            </View>
          )}
        </Loaded>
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
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: myColors.white },
  points: { gap: 8 },
  dock: { padding: 16 },
});
