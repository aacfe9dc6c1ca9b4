/*
 * Lets the customer pick a method, a day and a time in a sheet, and writes them to the store only
 * on confirming. Until then the picks live in useDeliveryChoice, which also supplies the lists to
 * choose from. Confirming dispatches the method, then the day or date, then the time, sends the
 * slot with updateCart, and closes the sheet once both a day and a slot are there. Where there are
 * no days, the answer of the settings stands in place of days and times.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceRows } from '../../components/choices/ChoiceRows';
import { Loaded } from '../../components/lists/Loaded';
import { NoData } from '../../components/lists/NoData';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { useBusy } from '../../core/requests/useBusy';
import { closeSheet, type SheetProps } from '../../core/routing/sheets';
import { showWarning } from '../../core/showWarning';
import { dispatch, useAppSelector } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { updateCart } from '../cartRequests';
import type { DayOrDate } from '../records';
import { ChoiceSheet } from './ChoiceSheet';
import { DayCards } from './DayCards';
import { SlotCards } from './SlotCards';
import { useDeliveryChoice } from './useDeliveryChoice';

/** Takes how, on which day and when one cart is delivered, and keeps it in the store. */
export function DateTimePicker(props: SheetProps<'date-time-picker'>) {
  const { sheetId, payload } = props;
  const { cartId } = payload;
  // What was last confirmed for this cart. It may be undefined, hence the optional chaining
  // wherever it is read.
  const stored = useAppSelector(({ cart }) => cart.cartDelivery[cartId]);
  const choice = useDeliveryChoice(props);
  const { method, day, slot } = choice;

  // A counted day may not come before the stored slaughter day. With 3 stored, 2 brings the
  // warning and leaves the choice as it was, while 3 passes. With none stored the limit is 0.
  // Dates are strings and skip the check.
  const chooseDay = (next: DayOrDate) => {
    if (typeof next === 'number' && (stored?.selectedSlaughterDay ?? 0) > next) {
      showWarning(strings('SlaughterDaySelectValidationMsg2'));
    } else {
      choice.chooseDay(next);
    }
  };

  // While the slot is pending this returns before the first dispatch, so no half-made choice
  // reaches the store.
  const [onConfirm] = useBusy(async () => {
    if (choice.isSlotPending) return;
    const isOtherMethod = method?.id !== stored?.shippingMethod?.id;
    if (method) dispatch({ type: CartActionTypes.SET_SHIPPING, cartId, data: method });
    // Tested by type, not for truth, so that a day 0 would count as a day too. Numbers and dates
    // are kept by separate actions.
    if (typeof day === 'number') dispatch({ type: CartActionTypes.SET_DAY, cartId, data: day });
    // The former day may not go with another method.
    else if (day || isOtherMethod) dispatch({ type: CartActionTypes.SET_DATE, cartId, data: day });
    // Dispatched even when no slot is chosen, so that an earlier time isn't kept beside a new day.
    dispatch({ type: CartActionTypes.SET_TIME, cartId, data: slot });

    // The update isn't awaited, so the sheet doesn't wait for its answer before closing. Without a
    // slot or a day the sheet stays open and a warning asks for the time.
    if (slot) updateCart(cartId, slot);
    if (slot && day !== undefined) await closeSheet(sheetId);
    else showWarning(strings('Select_delivery_time'));
  });

  return (
    <ChoiceSheet
      id={sheetId}
      title={strings('Delivery Selection')}
      onConfirm={choice.ofCart.data && onConfirm}
      waiting={choice.isSlotPending}
    >
      {choice.methods.length > 0 && (
        <View
          role="radiogroup"
          aria-label={strings('Select Delivery Method')}
          style={styles.methods}
        >
          <ChoiceRows
            isSingle
            isSurcharge
            data={choice.methods}
            chosen={method ? [method] : []}
            onChoose={([next]) => next && choice.chooseMethod(next)}
          />
        </View>
      )}
      {choice.days.length > 0 ? (
        <>
          <Section title={strings('Delivery Day')}>
            <DayCards
              label={strings('Delivery Day')}
              days={choice.days}
              chosen={day}
              onChoose={chooseDay}
            />
          </Section>
          <View style={styles.times}>
            <Loaded answer={choice.times}>
              {({ delivery_times: slots }) =>
                slots.length > 0 ? (
                  <Section title={strings('Delivery Time')}>
                    <SlotCards slots={slots} chosen={slot} onChoose={choice.chooseSlot} />
                  </Section>
                ) : (
                  <NoData top />
                )
              }
            </Loaded>
          </View>
        </>
      ) : (
        <View style={styles.daysAndTimes}>
          <Loaded answer={choice.settings}>{() => <NoData top />}</Loaded>
        </View>
      )}
    </ChoiceSheet>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={textStyles.title}>
      {title}
    </Text>
    {children}
  </View>
);

// The sheet keeps its height while it waits.
const styles = StyleSheet.create({
  methods: { borderWidth: 1, borderColor: myColors.cardBorder, borderRadius: 8 },
  daysAndTimes: { minHeight: 200 },
  times: { minHeight: 170 },
  section: { gap: 8 },
});
