/*
 * Shows the time slots offered for a delivery, or the state that stands in their way. Loading is
 * checked first, then a failure, then a lack of slots, so old times cannot be pressed while a new
 * answer is on its way. A press stores the slot for all carts of the delivery.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import { CardGrid } from '../../cart/delivery/CardGrid';
import { chooseDelivery, type Delivery } from '../../checkout/perCart/useDeliveries';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { NoData } from '../../components/lists/NoData';
import { strings } from '../../core/localisation/Localization';
import { slotText } from '../../core/localisation/slotText';
import { errorText } from '../../core/request';
import { darvoMyColors } from '../../core/theme/Theme';
import type { Answer } from '../../core/useAnswer';
import { TimeCardDarvo } from './TimeCardDarvo';

export interface DeliveryChoiceProps {
  delivery: Delivery;
  /** What the server says of the last choice. */
  answer: Answer<unknown>;
}

/** The times of the chosen day. */
export function DeliverySlots({ delivery, answer }: DeliveryChoiceProps) {
  const { carts, chosen, offer } = delivery;
  if (answer.loading) {
    return <ActivityIndicator color={darvoMyColors.refreshColor} style={styles.loading} />;
  }
  if (answer.failure) {
    return <LoadFailed text={errorText(answer.failure)} onRetry={answer.reload} />;
  }
  // No offer at all and an offer without slots end in the same notice.
  if (!offer?.slots.length) return <NoData top />;

  return (
    <CardGrid label={strings('Selected Time')}>
      {offer.slots.map((slot) => {
        // The text is title, key and means of comparison at once, so a chosen slot is still
        // recognised when the offer arrives as new objects. It also means that the slots of one
        // offer must differ in their text.
        const time = slotText(slot);
        return (
          <TimeCardDarvo
            key={time}
            title={time}
            checked={!!chosen.selectedTime && slotText(chosen.selectedTime) === time}
            disabled={!slot.available}
            onPress={() => chooseDelivery(carts, { selectedTime: slot })}
          />
        );
      })}
    </CardGrid>
  );
}

// As high as the times.
const styles = StyleSheet.create({ loading: { height: 48 } });
