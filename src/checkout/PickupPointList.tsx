/*
 * Draws the answer of a request for delivery points as a white card: the emirate's name, a message
 * if the list is empty, and a radio group with one row for each point. It holds no choice itself.
 * The chosen point comes in from the parent and a press goes back through `onChoose`, so a row
 * turns checked once the parent passes the new point down.
 */
import { StyleSheet, View } from 'react-native';

import { DeliveryPointCard } from '../cart/delivery/DeliveryPointCard';
import type { DeliveryPoint } from '../cart/records';
import { Loaded } from '../components/lists/Loaded';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import type { Answer } from '../core/requests/useAnswer';
import { useAppSelector } from '../core/store/appStore';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

interface PickupPointListProps {
  points: Answer<DeliveryPoint[]>;
  /**
   * Matched by `id` and not by reference, so a point from an earlier load still checks its row.
   * Left out, no row is checked.
   */
  chosen?: DeliveryPoint;
  onChoose: (point: DeliveryPoint) => void;
}

/** The pick-up points of the emirate in which the customer is served. */
export function PickupPointList({ points, chosen, onChoose }: PickupPointListProps) {
  // The name stands above the rows and also labels the radio group for screen readers.
  const emirate = useAppSelector(({ address }) => address.currentEmirate.name);
  return (
    <Loaded answer={points}>
      {(data) => (
        <View style={styles.card}>
          <Text style={textStyles.paragraph}>{emirate}</Text>
          {!data.length && (
            <Text style={textStyles.paragraph}>{strings('No available delivery points')}</Text>
          )}
          <View role="radiogroup" aria-label={emirate} style={styles.points}>
            {data.map((point) => (
              <DeliveryPointCard
                key={point.id}
                {...point}
                row
                checked={point.id === chosen?.id}
                onPress={() => onChoose(point)}
              />
            ))}
          </View>
        </View>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: myColors.white },
  points: { gap: 8 },
});
