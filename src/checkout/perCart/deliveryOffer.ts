import dayjs from 'dayjs';

import { checkIfDateOrDay, dayName, type DateChoice } from '../../cart/delivery/deliveryDays';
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

/** Its day or hour is past. */
export function hasBegun({ selectedDate, selectedTime }: CartDelivery) {
  const today = dayjs().format('YYYY-MM-DD');
  if (!selectedDate || selectedDate > today) return false;
  return selectedDate < today || (!!selectedTime && !isTimeEligableToMakeOrder(selectedTime.from));
}

/** What a date or day is called that is chosen. */
export const chosenDay = ({ selectedDate, selectedDay }: CartDelivery) =>
  selectedDate ?? (selectedDay === undefined ? undefined : dayName(selectedDay));

export const offerOf = (settings: CheckoutSettings, chosen: CartDelivery = {}): DeliveryOffer => ({
  methods: settings.shipping_methods,
  days: checkIfDateOrDay(settings),
  slots: settings.delivery_times.map((slot) => ({
    ...slot,
    available: slot.available && !hasBegun({ ...chosen, selectedTime: slot }),
  })),
});

/** When it can come at the earliest. The slots are those of the chosen day, and without one of the first. */
export function nearestDelivery(
  { methods, days: [first], slots }: DeliveryOffer,
  chosen: readonly CartDelivery[],
) {
  if (!methods.length || !first) return undefined;
  const isOther = (one: CartDelivery) => !!chosenDay(one) && !isSameDay(first, one);
  if (chosen.some(isOther)) return { day: first.title };
  const isFree = (slot: DeliverySlot) =>
    slot.available && !hasBegun({ selectedDate: first.day, selectedTime: slot });
  return { day: first.title, slot: slots.find(isFree) };
}

const sum = (prices: readonly number[]) => prices.reduce((total, price) => total + price, 0);

/** What all of several carts can have. */
export const commonOffer = ([first, ...others]: readonly DeliveryOffer[]): DeliveryOffer => ({
  // Each cart pays for its own.
  methods: (first?.methods ?? []).flatMap((method) => {
    const same = others.map(({ methods }) => methods.find(({ id }) => id === method.id));
    if (!same.every((other) => other)) return [];
    return { ...method, price: sum([method, ...same].map((one) => Number(one!.price ?? 0))) };
  }),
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
