import dayjs from 'dayjs';

import { textIn } from '../sentFields';
import type { DeliveryMethod } from './deliveryMethods';
import type { Source } from './sampleCart';

/** A date as "2027-01-31", or a number counted from the order. */
export type Day = string | number;

interface Slot {
  from: string;
  to: string;
  isTaken: boolean;
  hasBegun: boolean;
}

export const isFree = ({ isTaken, hasBegun }: Slot) => !isTaken && !hasBegun;

const THURSDAY = 4;

/** Everybody orders meat for the day before the weekend, and for the second day of a feast. */
const isBookedUp = ({ isMarket }: Source, day: Day) =>
  !isMarket && (typeof day === 'number' ? day === 2 : dayjs(day).day() === THURSDAY);

/** One slot of four is taken, each day another one. */
const isTaken = (day: Day, index: number) =>
  ((typeof day === 'number' ? day : dayjs(day).date()) + index) % 4 === 0;

const hasBegun = (day: Day, hour: number) =>
  typeof day === 'string' && !dayjs(day).hour(hour).isAfter(dayjs());

const clock = (hour: number) => dayjs().hour(hour).format('h:00 A');

/** A time of day as slots name it, which may come as "13:00" too. */
export const clockIn = (sent: unknown) => dayjs(`2000-01-01 ${textIn(sent)}`).format('h:mm A');

/** All are taken on a day that can't be chosen. */
export const slotsOn = (
  source: Source,
  { times: { starts, length } }: DeliveryMethod,
  day?: Day,
): Slot[] =>
  starts.map((hour, index) => ({
    from: clock(hour),
    to: clock(hour + length),
    isTaken: !day || isBookedUp(source, day) || isTaken(day, index),
    hasBegun: !!day && hasBegun(day, hour),
  }));

interface SlotRecord {
  from: string;
  to: string;
  available?: boolean;
}

/** The market lists what is not taken; the app sees by its own clock what has begun. */
export const slotRecords = ({ isMarket }: Source, slots: Slot[]): SlotRecord[] =>
  isMarket
    ? slots.filter((slot) => !slot.isTaken).map(({ from, to }) => ({ from, to }))
    : slots.map((slot) => ({ from: slot.from, to: slot.to, available: isFree(slot) }));
