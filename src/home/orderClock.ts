import dayjs from 'dayjs';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/**
 * The time on the tile of a running order: it begins with the order's age when the tile shows, counts
 * down, and then goes round in 12 seconds for as long as the order takes.
 */
export function orderClock(createdAt: string | undefined, shownAt: number, now: number) {
  const age = shownAt - dayjs(createdAt ?? null).valueOf();
  const start = age > SECOND ? age : 2 * MINUTE;
  const ticks = Math.max(0, Math.round((now - shownAt) / SECOND));
  const untilEmpty = Math.ceil(start / SECOND) - 1;
  const left =
    ticks <= untilEmpty ? start - ticks * SECOND : (12 - ((ticks - untilEmpty - 1) % 12)) * SECOND;
  return minutesAndSeconds(left);
}

const minutesAndSeconds = (time: number) =>
  [Math.floor(time / MINUTE) % 60, Math.floor(time / SECOND) % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
