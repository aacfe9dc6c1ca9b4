import { useState } from 'react';

import type { SheetProps } from '../../core/routing/sheets';
import { useAppSelector } from '../../core/store/appStore';
import { orderPlace } from '../orderPlace';
import type { CheckoutSettings, DayOrDate, DeliverySlot, ShippingMethod } from '../records';
import { deliveryDays } from './deliveryDays';
import type { SettingsFields } from './deliveryRequests';
import { isSameSlot } from './slotTimes';
import { useDeliverySettings } from './useDeliverySettings';

interface Choice {
  method?: ShippingMethod;
  day?: DayOrDate;
  slot?: DeliverySlot;
}

/** The day whose times the server sends when it is asked for none. */
const firstDay = ({ date_style, date_from, available_days }: CheckoutSettings) =>
  date_style === 'range' ? date_from : available_days[0];

/** What the customer chooses of the delivery of a cart, and what there is to choose from. */
export function useDeliveryChoice({ sheetId, payload }: SheetProps<'date-time-picker'>) {
  const order = useAppSelector(({ cart }) => cart);
  const { address, point } = orderPlace(order);
  const [chosen, choose] = useState<Choice>({});

  const cart: SettingsFields = {
    cart_id: payload.cartId,
    shop_id: payload.shop?.id,
    address_type: order.deliveryAddressType,
    address_id: address?.id,
    delivery_pickup_id: point?.id,
  };

  // Each choice asks for the rest only, so that what stands above it stays meanwhile.
  const ofCart = useDeliverySettings(sheetId, cart);
  const ofChosenMethod = useDeliverySettings(
    sheetId,
    { ...cart, shipping_method_id: chosen.method?.id },
    !!chosen.method,
  );
  const methods = ofCart.data?.shipping_methods ?? [];
  const method = chosen.method ?? methods[0];
  const settings = chosen.method ? ofChosenMethod : ofCart;

  const days = settings.data ? deliveryDays(settings.data) : [];
  const preselected = settings.data?.date_style === 'days' ? undefined : days[0];
  const day = chosen.day ?? preselected;
  // Else the times of the preselected day have come with it.
  const asksForDay =
    chosen.day !== undefined || (!!settings.data && !!day && day !== firstDay(settings.data));
  const ofDay = useDeliverySettings(
    sheetId,
    {
      ...cart,
      shipping_method_id: method?.id,
      [typeof day === 'number' ? 'day' : 'date']: day,
    },
    asksForDay,
  );
  const times = asksForDay ? ofDay : settings;
  const slot = times.data?.delivery_times.find(
    (offered) => offered.available && isSameSlot(offered, chosen.slot),
  );

  return {
    ofCart,
    methods,
    method,
    settings,
    days,
    day,
    times,
    slot,
    /** The chosen slot may not be offered on the day that was chosen after it. */
    isSlotPending: !!chosen.slot && times.loading,
    chooseMethod: (next: ShippingMethod) => next.id !== method?.id && choose({ method: next }),
    chooseDay: (next: DayOrDate) => next !== day && choose({ ...chosen, day: next }),
    chooseSlot: (next: DeliverySlot) => choose({ ...chosen, slot: next }),
  };
}
