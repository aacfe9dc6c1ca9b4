/*
 * Shows the delivery choices of one cart as a nested list inside a panel. The days appear under
 * the chosen method and the time slots under the chosen day, so what is open follows from the
 * chosen values of the delivery and needs no state here.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { DateTimePanel } from '../../checkout/perCart/DateTimePanel';
import { DeliveryDay } from '../../checkout/perCart/DeliveryDay';
import { DeliveryMethod } from '../../checkout/perCart/DeliveryMethod';
import { isSameDay } from '../../checkout/perCart/deliveryOffer';
import { DeliverySlots } from '../../checkout/perCart/DeliverySlots';
import type { DeliveryChoiceProps } from '../../checkout/perCart/useDeliveries';
import { NoData } from '../../components/lists/NoData';
import { strings } from '../../core/localisation/Localization';

interface SelectDateTimeModalDarvoProps extends DeliveryChoiceProps {
  onClose: () => void;
}

/** Asks how and when one cart is delivered: each choice opens the next one below it. */
export function SelectDateTimeModalDarvo({
  delivery,
  answer,
  onClose,
}: SelectDateTimeModalDarvoProps) {
  const { chosen } = delivery;
  // Without an offer both lists are empty, and the panel shows that there is no data.
  const { methods = [], days: offered = [] } = delivery.offer ?? {};

  // Built once and placed below under the chosen method. The day itself is the key, with the id in
  // its place where there is none.
  const days = offered.length ? (
    <View role="radiogroup" aria-label={strings('Available Dates')} style={styles.days}>
      {offered.map((day) => (
        <Fragment key={day.day ?? day.id}>
          <DeliveryDay delivery={delivery} day={day} />
          {isSameDay(day, chosen) && <DeliverySlots delivery={delivery} answer={answer} />}
        </Fragment>
      ))}
    </View>
  ) : (
    <NoData top />
  );

  // While no offered method is chosen, the days stay out of sight, even if some are offered.
  return (
    <DateTimePanel chosen={chosen} isWaiting={answer.loading} onClose={onClose}>
      {!methods.length && <NoData top />}
      {methods.map((method) => (
        <Fragment key={method.id}>
          <DeliveryMethod delivery={delivery} method={method} />
          {method.id === chosen.shippingMethod?.id && days}
        </Fragment>
      ))}
    </DateTimePanel>
  );
}

const styles = StyleSheet.create({ days: { gap: 8 } });
