import type { DeliverySlot } from '../records';

export const isSameSlot = (one: DeliverySlot, other?: DeliverySlot) =>
  one.from === other?.from && one.to === other.to;

/** "02:30 PM" as "14:30". Midnight is 12 AM, and noon 12 PM. */
export function convertTimeTo24(time: string) {
  const [, hour, minutes, half] = /^(\d{1,2}):(\d\d) ?([AP])M$/i.exec(time.trim()) ?? [];
  if (!hour) return time;
  const hours = (Number(hour) % 12) + (/p/i.test(half!) ? 12 : 0);
  return `${String(hours).padStart(hour.length, '0')}:${minutes}`;
}

/** Whether a slot of today that begins then can still be ordered. Within its first hour it can't. */
export const isTimeEligableToMakeOrder = (start: string) =>
  new Date().getHours() < Number.parseInt(convertTimeTo24(start), 10);
