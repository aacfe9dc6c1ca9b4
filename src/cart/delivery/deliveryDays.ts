import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import { isRTL, strings } from '../../core/localisation/Localization';
import type { CheckoutSettings, DayOrDate } from '../records';

dayjs.extend(customParseFormat);

const FORMAT = 'YYYY-MM-DD';
/** At midnight of the phone, so that no time zone moves it to the day before. */
const calendarDay = (date: string | undefined) => dayjs(date ?? '', FORMAT, true);

/** From Sunday on. */
const weekdays: Record<string, string | undefined> = {
  Sunday: 'الاحد',
  Monday: 'الاثنين',
  Tuesday: 'الثلاثاء',
  Wednesday: 'الاربعاء',
  Thursday: 'الخميس',
  Friday: 'الجمعه',
  Saturday: 'السبت',
};

/** Of the name of a weekday. */
export const convertEnglishToArabic = (name: string) => (isRTL ? (weekdays[name] ?? '') : name);

/** The name of a weekday, 0 for Sunday. */
export const checkDayText = (weekday: number) =>
  convertEnglishToArabic(Object.keys(weekdays)[weekday] ?? '');

/** The names of the days counted from the order. */
export const OdhyaDays: Partial<Record<number, string>> = {
  1: strings('First day'),
  2: strings('Second day'),
  3: strings('Third day'),
  4: strings('Fourth day'),
};

/** What a day is called, a date by its weekday; empty for any other text or number. */
export const dayLabel = (day: DayOrDate) =>
  typeof day === 'number' ? (OdhyaDays[day] ?? '') : checkDayText(calendarDay(day).day());

/** The same for whoever has to tell any day from the others. */
export const dayName = (day: DayOrDate) => dayLabel(day) || `${strings('Day')} ${day}`;

type DaySettings = Pick<
  CheckoutSettings,
  'date_style' | 'date_from' | 'date_to' | 'not_available_dates' | 'available_days'
>;

const A_MONTH = 31;
/** More than any shop offers, so that a wrong end costs no more than that. */
const A_YEAR = 366;

/** The dates of a range on which a cart can be delivered. */
export function rangeDateSetup(
  { date_from, date_to, not_available_dates }: DaySettings,
  most = A_MONTH,
) {
  const end = calendarDay(date_to).add(1, 'day');
  const dates: string[] = [];
  let day = calendarDay(date_from);
  while (day.isBefore(end) && dates.length < most) {
    const date = day.format(FORMAT);
    if (!not_available_dates.includes(date)) dates.push(date);
    day = day.add(1, 'day');
  }
  return dates;
}

const daysOf = (settings: DaySettings, isRange: boolean, most?: number): DayOrDate[] =>
  isRange
    ? rangeDateSetup(settings, most)
    : settings.available_days.filter(
        (day) => typeof day === 'number' || !settings.not_available_dates.includes(day),
      );

/** The dates or days from which the customer chooses for one cart. */
export const deliveryDays = (settings: DaySettings) =>
  daysOf(settings, settings.date_style === 'range');

/** A date has a `day`, a day counted from the order an `id`. */
export interface DateChoice {
  title: string;
  day?: string;
  id?: number;
}

/** The same where one choice is made for several carts: there "date" means a range, too. */
export const checkIfDateOrDay = (settings: DaySettings): DateChoice[] =>
  daysOf(settings, /^(range|date)$/.test(settings.date_style ?? ''), A_YEAR).map((day) =>
    typeof day === 'number' ? { title: dayName(day), id: day } : { title: day, day },
  );
