/*
 * Lists the delivery methods offered for a cart in a panel and unfolds the day and time below the
 * chosen one. The choice and the offer both come in through the delivery prop, which is passed on
 * to the rows that change it. The only state here is whether the days are open. The server's
 * answer decides whether times, a spinner, a failure or an empty notice is shown.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dayLabel } from '../../cart/delivery/deliveryDays';
import type { DeliverySlot } from '../../cart/records';
import { barStyles } from '../../components/choices/barStyles';
import { NoData } from '../../components/lists/NoData';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { timeText } from '../../core/localisation/slotText';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { DateTimePanel } from './DateTimePanel';
import { DeliveryDay } from './DeliveryDay';
import { DeliveryMethod } from './DeliveryMethod';
import { chosenDay } from './deliveryOffer';
import { DeliveryTime } from './DeliveryTime';
import { SlotsLoaded } from './SlotsLoaded';
import type { DeliveryChoiceProps } from './useDeliveries';

interface SelectDateTimeModalProps extends DeliveryChoiceProps {
  onClose: () => void;
}

/** Asks how one cart is delivered, and below the chosen way on which of its days and when. */
export function SelectDateTimeModal({ delivery, answer, onClose }: SelectDateTimeModalProps) {
  // The offer may be undefined. A missing offer and an empty list of methods both lead to NoData,
  // since undefined and 0 negate to true.
  const { chosen, offer } = delivery;
  return (
    <DateTimePanel chosen={chosen} isWaiting={answer.loading} onClose={onClose}>
      {!offer?.methods.length && <NoData top />}
      {offer?.methods.map((method) => {
        // Compared by id, so a chosen method still matches when it is a different object from the
        // offered one. With no method chosen no row matches, and no days are shown.
        const isChosen = method.id === chosen.shippingMethod?.id;
        return (
          <Fragment key={method.id}>
            <DeliveryMethod delivery={delivery} method={method} />
            {isChosen && <DayAndTime delivery={delivery} answer={answer} />}
          </Fragment>
        );
      })}
    </DateTimePanel>
  );
}

/** The days open in place of the times, and close again once one is chosen. */
function DayAndTime({ delivery, answer }: DeliveryChoiceProps) {
  const { chosen, offer } = delivery;
  // Belongs to the chosen method's row: choosing another method mounts a new DayAndTime, whose
  // days are closed.
  const [isOpen, setIsOpen] = useState(false);
  // Either the date or the name of the weekday; undefined while neither is chosen, which leaves
  // the bar without text.
  const day = chosenDay(chosen);

  // Weekday choices have no date, so their id serves as the key.
  const days = (
    <View role="radiogroup" aria-label={strings('Available Dates')} style={styles.choice}>
      {offer?.days.map((one) => (
        <DeliveryDay
          key={one.day ?? one.id}
          delivery={delivery}
          day={one}
          onChoose={() => setIsOpen(false)}
        />
      ))}
    </View>
  );
  // A function, not an element, because SlotsLoaded calls it only when the answer is neither
  // loading nor failed and there is at least one slot. Start and end together form the key, as in
  // "9:00 AM12:00 PM", so slots that share a start stay apart.
  const times = (slots: DeliverySlot[]) => (
    <View role="radiogroup" aria-label={strings('Selected Time')} style={styles.choice}>
      {slots.map((slot) => (
        <DeliveryTime
          key={slot.from + slot.to}
          delivery={delivery}
          slot={slot}
          title={joinParts(
            [strings('from'), timeText(slot.from), strings('to'), timeText(slot.to)],
            ' ',
          )}
        />
      ))}
    </View>
  );

  return (
    <View style={styles.choice}>
      <Text style={textStyles.name}>{strings('Available Dates')}</Text>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={barStyles.bar}>
        <Text style={barStyles.title}>{day && joinParts([dayLabel(day), day], ' ')}</Text>
        {isOpen ? <ChevronUp color={myColors.black} /> : <ChevronDown color={myColors.black} />}
      </Touchable>
      {isOpen ? (
        days
      ) : (
        <>
          <Text style={textStyles.name}>{strings('Selected Time')}</Text>
          <SlotsLoaded slots={offer?.slots} answer={answer}>
            {times}
          </SlotsLoaded>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ choice: { gap: 8 } });
