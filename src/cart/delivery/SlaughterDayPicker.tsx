/*
 * Asks the server for the slaughter days of one cart and shows them as cards in a sheet. A tapped
 * day is first checked against the delivery day in the store and then held in local state. Only
 * confirming writes it to the store, so closing the sheet in another way leaves the earlier choice
 * as it was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded } from '../../components/lists/Loaded';
import { NoData } from '../../components/lists/NoData';
import { strings } from '../../core/localisation/Localization';
import { closeSheet, type SheetProps } from '../../core/routing/sheets';
import { showWarning } from '../../core/showWarning';
import { dispatch, useAppSelector } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import { ChoiceSheet } from './ChoiceSheet';
import { DayCards } from './DayCards';
import { useDeliverySettings } from './useDeliverySettings';

/** Takes the day on which the sacrifice of one cart is slaughtered, and keeps it in the store. */
export function SlaughterDayPicker({ sheetId, payload }: SheetProps<'slaughter-day-picker'>) {
  const { cartId } = payload;
  const { deliveryAddressType, cartDelivery } = useAppSelector(({ cart }) => cart);
  // Undefined where the cart has no delivery choice yet, or has a date instead of a counted day.
  const deliveryDay = cartDelivery[cartId]?.selectedDay;
  const [chosen, setChosen] = useState<number>();
  const settings = useDeliverySettings(sheetId, {
    cart_id: cartId,
    address_type: deliveryAddressType,
  });

  // The slaughter can't come after the delivery. With delivery on day 3, days 2 and 3 are
  // accepted, while day 4 brings the warning and leaves the earlier choice marked.
  const onDaySelect = (day: number) => {
    if (deliveryDay !== undefined && day > deliveryDay) {
      showWarning(strings('SlaughterDaySelectValidationMsg'));
    } else {
      setChosen(day);
    }
  };

  const onConfirm = () => {
    if (chosen !== undefined) {
      dispatch({ type: CartActionTypes.SET_SLAUGHTER_DAY, cartId, data: chosen });
    }
    // Closes without a choice as well; then nothing is dispatched.
    closeSheet(sheetId);
  };

  // `onConfirm` stays undefined until the settings have arrived, so there is nothing to confirm
  // before that.
  return (
    <ChoiceSheet
      id={sheetId}
      title={strings('Select Slaughter Day')}
      onConfirm={settings.data && onConfirm}
    >
      <View style={styles.days}>
        <Loaded answer={settings}>
          {({ available_slaughter_days: days }) =>
            days.length > 0 ? (
              <DayCards
                label={strings('Select Slaughter Day')}
                days={days}
                rows={2}
                chosen={chosen}
                onChoose={onDaySelect}
              />
            ) : (
              <NoData top />
            )
          }
        </Loaded>
      </View>
    </ChoiceSheet>
  );
}

const styles = StyleSheet.create({
  days: { minHeight: 170 },
});
