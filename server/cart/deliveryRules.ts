import dayjs, { type Dayjs } from 'dayjs';

import { FEASTS } from '../catalogue/departments';
import { Refusal } from '../refusal';
import { numberIn, textIn, type SentFields } from '../sentFields';
import { deliveryMethods, type DeliveryMethod } from './deliveryMethods';
import { isSacrifice, type Source } from './sampleCart';

/** A date as "2027-01-31", or a number counted from the order. */
type Day = string | number;

const [TUESDAY, THURSDAY, FRIDAY, SATURDAY] = [2, 4, 5, 6];

const asDate = (date: Dayjs) => date.format('YYYY-MM-DD');

/** Today is the first. */
const nextDates = (count: number) =>
  Array.from({ length: count }, (_, days) => dayjs().add(days, 'days'));

/** Everybody orders for the day before the weekend, and for the second day of a feast. */
const isBookedUp = (day: Day) =>
  typeof day === 'number' ? day === 2 : dayjs(day).day() === THURSDAY;

/** One slot of four is taken, each day another one. */
const isTaken = (day: Day, index: number) =>
  ((typeof day === 'number' ? day : dayjs(day).date()) + index) % 4 === 0;

const hasBegun = (day: Day, hour: number) =>
  typeof day === 'string' && !dayjs(day).hour(hour).isAfter(dayjs());

const clock = (hour: number) => `${hour % 12 || 12}:00 ${hour < 12 ? 'AM' : 'PM'}`;

/** Nothing is available on a day that can't be chosen. */
const slotsOn = ({ times: { starts, length } }: DeliveryMethod, day?: Day) =>
  starts.map((hour, index) => ({
    from: clock(hour),
    to: clock(hour + length),
    available: !!day && !isBookedUp(day) && !isTaken(day, index) && !hasBegun(day, hour),
  }));

/** Two weeks without the days of rest, from the first day with a free slot on. */
function datesFor(method: DeliveryMethod) {
  const dates = nextDates(14)
    .filter((date) => date.day() !== FRIDAY)
    .map(asDate);
  const isFree = (date: string) => slotsOn(method, date).some(({ available }) => available);
  return dates.slice(dates.findIndex(isFree));
}

/** Feasts are cooked twice a week. */
const feastDates = () =>
  nextDates(15)
    .slice(1)
    .filter((date) => [TUESDAY, SATURDAY].includes(date.day()))
    .map(asDate);

/** The days among which the customer of a cart chooses. */
function daysFor(source: Source, method?: DeliveryMethod): Day[] {
  if (isSacrifice(source)) return [1, 2, 3, 4];
  if (source.department === FEASTS) return feastDates();
  return method ? datesFor(method) : [asDate(dayjs())];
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
  isSacrifice(source) ? 'days' : source.department === FEASTS ? 'dates' : undefined;

const unknownMethod = {
  en: 'This way of delivery is not offered',
  ar: 'طريقة التوصيل هذه غير متاحة',
};

/** None where none is named. */
export function chosenMethod(source: Source, sentId: unknown) {
  const methodId = numberIn(sentId);
  const method = deliveryMethods(source).find(({ id }) => id === methodId);
  if (methodId && !method) throw new Refusal(unknownMethod);
  return method;
}

/** When and how a cart can be delivered, for what is chosen of it so far. */
export function deliverySettings(source: Source, fields: SentFields) {
  const methods = deliveryMethods(source);
  const method = chosenMethod(source, fields.shipping_method_id) ?? methods[0];

  const days = daysFor(source, method);
  const chosenDay = textIn(fields.day) || textIn(fields.date);
  const day = chosenDay ? days.find((one) => String(one) === chosenDay) : days[0];
  const date_style = listStyle(source);
  return {
    shipping_methods: methods.map(({ id, name, price }) => ({ id, name, price })),
    ...(date_style ? { date_style, available_days: days } : rangeOf(days)),
    delivery_times: method ? slotsOn(method, day) : [],
    available_slaughter_days: isSacrifice(source) ? [1, 2, 3] : [],
  };
}

/** Whether a cart can come at a time such as "10:00 AM-12:00 PM" on any day. */
export const isDeliveryTime = (source: Source, time: string) =>
  deliveryMethods(source).some((method) =>
    slotsOn(method).some(({ from, to }) => `${from}-${to}` === time),
  );
