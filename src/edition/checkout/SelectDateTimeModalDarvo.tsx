import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { DateTimePanel } from '../../checkout/perCart/DateTimePanel';
import { isSameDay } from '../../checkout/perCart/deliveryOffer';
import { strings } from '../../core/localisation/Localization';
import { DeliveryDay } from './DeliveryDay';
import { DeliveryMethod } from './DeliveryMethod';
import { DeliverySlots, type DeliveryChoiceProps } from './DeliverySlots';

interface SelectDateTimeModalDarvoProps extends DeliveryChoiceProps {
  onClose: () => void;
}

/** Asks how and when one cart is delivered: each choice opens the next one below it. */
export function SelectDateTimeModalDarvo({
  delivery,
  answer,
  onClose,
}: SelectDateTimeModalDarvoProps) {
  const { chosen, offer } = delivery;

  const days = (
    <View role="radiogroup" aria-label={strings('Available Dates')} style={styles.days}>
      {offer?.days.map((day) => (
        <Fragment key={day.day ?? day.id}>
          <DeliveryDay delivery={delivery} day={day} />
          {isSameDay(day, chosen) && <DeliverySlots delivery={delivery} answer={answer} />}
        </Fragment>
      ))}
    </View>
  );

  return (
    <DateTimePanel chosen={chosen} isWaiting={answer.loading} onClose={onClose}>
      {offer?.methods.map((method) => (
        <Fragment key={method.id}>
          <DeliveryMethod delivery={delivery} method={method} />
          {method.id === chosen.shippingMethod?.id && days}
        </Fragment>
      ))}
    </DateTimePanel>
  );
}

const styles = StyleSheet.create({ days: { gap: 8 } });
