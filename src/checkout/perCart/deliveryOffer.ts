import dayjs from 'dayjs';

import { checkIfDateOrDay, dayLabel, type DateChoice } from '../../cart/delivery/deliveryDays';
import { isSameSlot, isTimeEligableToMakeOrder } from '../../cart/delivery/slotTimes';
import type {
  CartDelivery,
  CheckoutSettings,
  DeliverySlot,
  ShippingMethod,
} from '../../cart/records';

/** How a cart can be delivered, on which days, and when on the day that is chosen. */
export interface DeliveryOffer {
  methods: ShippingMethod[];
  days: DateChoice[];
  slots: DeliverySlot[];
}

export const isSameDay = (one: DateChoice, { selectedDate, selectedDay }: CartDelivery) =>
  one.day ? one.day === selectedDate : one.id === selectedDay;

/** Its hour of today is past. */
export const hasBegun = ({ selectedDate, selectedTime }: CartDelivery) =>
  selectedDate === dayjs().format('YYYY-MM-DD') &&
  !!selectedTime &&
  !isTimeEligableToMakeOrder(selectedTime.from);

/** What a date or day is called that is chosen. */
export const chosenDay = ({ selectedDate, selectedDay }: CartDelivery) =>
  selectedDate ?? (selectedDay === undefined ? undefined : dayLabel(selectedDay));

export const offerOf = (settings: CheckoutSettings, chosen: CartDelivery = {}): DeliveryOffer => ({
  methods: settings.shipping_methods,
  days: checkIfDateOrDay(settings),
  slots: settings.delivery_times.map((slot) => ({
    ...slot,
    available: slot.available && !hasBegun({ ...chosen, selectedTime: slot }),
  })),
});

/** When it can come at the earliest. Until a day is chosen the slots are those of the first one. */
export function nearestDelivery({ methods, days: [first], slots }: DeliveryOffer) {
  if (!methods.length || !first) return undefined;
  const isFree = (slot: DeliverySlot) =>
    slot.available && !hasBegun({ selectedDate: first.day, selectedTime: slot });
  return { day: first.title, slot: slots.find(isFree) };
}

/** What all of several carts can have. */
export const commonOffer = ([first, ...others]: readonly DeliveryOffer[]): DeliveryOffer => ({
  methods: (first?.methods ?? []).filter((method) =>
    others.every(({ methods }) => methods.some(({ id }) => id === method.id)),
  ),
  days: (first?.days ?? []).filter((day) =>
    others.every(({ days }) => days.some(({ title, id }) => title === day.title && id === day.id)),
  ),
  slots: (first?.slots ?? []).flatMap((slot) => {
    const same = others.map(({ slots }) => slots.find((other) => isSameSlot(slot, other)));
    if (!same.every((other) => other)) return [];
    return { ...slot, available: [slot, ...same].every((one) => one!.available) };
  }),
});

/** What all of several carts have. */
export function commonDelivery(all: readonly CartDelivery[]): CartDelivery {
  const [first = {}] = all;
  const common = <Name extends keyof CartDelivery>(
    name: Name,
    isSame: (one: CartDelivery[Name]) => boolean,
  ) => (all.every((chosen) => isSame(chosen[name])) ? first[name] : undefined);
  return {
    shippingMethod: common('shippingMethod', (one) => one?.id === first.shippingMethod?.id),
    selectedDate: common('selectedDate', (one) => one === first.selectedDate),
    selectedDay: common('selectedDay', (one) => one === first.selectedDay),
    selectedTime: common('selectedTime', (one) => !!one && isSameSlot(one, first.selectedTime)),
  };
}

/** What is chosen without the customer. */
export interface ByItself {
  method?: boolean;
  day?: boolean;
}

/** What becomes of a choice once the server says what there is for it. */
export function settledDelivery(
  { methods, days, slots }: DeliveryOffer,
  chosen: CartDelivery,
  byItself: ByItself = {},
): CartDelivery {
  const method = methods.find(({ id }) => id === chosen.shippingMethod?.id);
  const day = days.find((one) => isSameDay(one, chosen));
  const nextDay = day ?? (byItself.day ? days[0] : undefined);
  return {
    ...chosen,
    shippingMethod: method ?? (byItself.method ? methods[0] : undefined),
    selectedDate: nextDay?.day,
    selectedDay: nextDay?.id,
    // The slots are those of the day that was chosen.
    selectedTime:
      day && slots.find((slot) => slot.available && isSameSlot(slot, chosen.selectedTime)),
  };
}
