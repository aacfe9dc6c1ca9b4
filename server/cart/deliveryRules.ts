import dayjs, { type Dayjs } from 'dayjs';

import { FEASTS } from '../catalogue/departments';
import { Refusal } from '../refusal';
import { numberIn, textIn, type SentFields } from '../sentFields';
import { CARAVAN_VETS, deliveryMethods, type DeliveryMethod } from './deliveryMethods';
import { clockIn, isFree, slotRecords, slotsOn, type Day } from './deliverySlots';
import { isSacrifice, type Source } from './sampleCart';

const [TUESDAY, FRIDAY, SATURDAY] = [2, 5, 6];

const asDate = (date: Dayjs) => date.format('YYYY-MM-DD');

/** Today is the first. */
const nextDates = (count: number) =>
  Array.from({ length: count }, (_, days) => dayjs().add(days, 'days'));

/** Two weeks without the days of rest, from the first day with a free slot on. */
function datesFor(source: Source, method: DeliveryMethod) {
  const dates = nextDates(14)
    .filter((date) => date.day() !== FRIDAY)
    .map(asDate);
  return dates.slice(dates.findIndex((date) => slotsOn(source, method, date).some(isFree)));
}

/** Feasts are cooked twice a week. */
const feastDates = () =>
  nextDates(15)
    .slice(1)
    .filter((date) => [TUESDAY, SATURDAY].includes(date.day()))
    .map(asDate);

/** Where nobody can promise a date. */
const countsDays = (source: Source) => isSacrifice(source) || source.shop === CARAVAN_VETS;

/** The days among which the customer of a cart chooses. */
function daysFor(source: Source, method?: DeliveryMethod): Day[] {
  if (countsDays(source)) return [1, 2, 3, 4];
  if (source.department === FEASTS) return feastDates();
  return method ? datesFor(source, method) : [asDate(dayjs())];
}

const rangeOf = (dates: Day[]) => ({
  date_style: 'range',
  date_from: dates[0],
  date_to: dates.at(-1),
  not_available_dates: nextDates(14)
    .map(asDate)
    .filter((date) => date > dates[0]! && date < dates.at(-1)! && !dates.includes(date)),
});

/** Where single days are offered, and what they are. */
const listStyle = (source: Source) =>
  countsDays(source) ? 'days' : source.department === FEASTS ? 'dates' : undefined;

const unknownMethod = {
  en: 'This way of delivery is not offered',
  ar: 'طريقة التوصيل هذه غير متاحة',
};

/** None where none is named. */
export function chosenMethod(source: Source, sentId: unknown) {
  const methodId = numberIn(sentId);
  const methods = deliveryMethods(source);
  const method = methods.find(({ id }) => id === methodId);
  // A choice for several carts at once reaches those with nothing to choose, too.
  if (methodId && methods.length && !method) throw new Refusal(unknownMethod);
  return method;
}

/** A cart alone may send a date as its day; several send days as their dates. */
const dayIn = ({ day, date }: SentFields) => textIn(day) || textIn(date);

/** What can be chosen of a delivery; the first method and day count where none is named. */
function choicesFor(source: Source, fields: SentFields) {
  const methods = deliveryMethods(source);
  const method = chosenMethod(source, fields.shipping_method_id) ?? methods[0];
  const days = daysFor(source, method);
  const sentDay = dayIn(fields);
  const day = sentDay ? days.find((one) => String(one) === sentDay) : days[0];
  return { methods, days, day, slots: method ? slotsOn(source, method, day) : [] };
}

export const slaughterDays = [1, 2, 3];

/** When and how a cart can be delivered, for what is chosen of it so far. */
export function deliverySettings(source: Source, fields: SentFields) {
  const { methods, days, slots } = choicesFor(source, fields);
  const date_style = listStyle(source);
  return {
    shipping_methods: methods.map(({ id, name, price }) => ({ id, name, price })),
    ...(date_style ? { date_style, available_days: days } : rangeOf(days)),
    delivery_times: slotRecords(source, slots),
    available_slaughter_days: isSacrifice(source) ? slaughterDays : [],
  };
}

/** Whether an order names all that has to be chosen of a delivery. */
export const isComplete = (fields: SentFields) =>
  [fields.shipping_method_id, dayIn(fields), fields.time_from, fields.time_to].every(textIn);

/** On a date such as "2027-01-31", or on a day counted from the order. */
export interface DeliveryTime {
  date?: string;
  day?: number;
  from: string;
  to: string;
}

/** When an order wants a cart to come, if that is still free. */
export function orderedTime(source: Source, fields: SentFields): DeliveryTime | undefined {
  const { day, slots } = choicesFor(source, fields);
  const [from, to] = [clockIn(fields.time_from), clockIn(fields.time_to)];
  const slot = slots.find((one) => one.from === from && one.to === to);
  if (!slot || !isFree(slot)) return undefined;
  return { ...(typeof day === 'number' ? { day } : { date: day }), from, to };
}

/** Whether a cart can come at a time such as "10:00 AM-12:00 PM" on any day. */
export const isDeliveryTime = (source: Source, time: string) =>
  deliveryMethods(source).some((method) =>
    slotsOn(source, method).some(({ from, to }) => `${from}-${to}` === time),
  );
