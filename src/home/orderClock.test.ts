/*
 * Each row gives an order's creation time, the seconds its tile has been showing and the text
 * expected. `now` is fixed, so the results don't depend on when the tests run.
 */
import { orderClock } from './orderClock';

const now = new Date(2027, 0, 5, 12).getTime();
/**
 * A negative number gives a time after `now`. Fractions last as milliseconds: 90.5 still has 500
 * ms left after 90 ticks, which reads 00:00.
 */
const placed = (secondsAgo: number) => new Date(now - secondsAgo * 1000).toISOString();

test.each([
  ['begins with the age of the order', placed(90), 0, '01:30'],
  ['leaves whole hours out', placed(3900), 0, '05:00'],
  ['gives a new order two minutes', placed(0.5), 0, '02:00'],
  ['gives an order of the future two minutes', placed(-60), 0, '02:00'],
  ['gives an order without a date two minutes', undefined, 0, '02:00'],
  ['counts down', placed(330.4), 1, '05:29'],
  ['reaches the end', placed(90.5), 90, '00:00'],
  ['then begins twelve seconds anew', placed(90.5), 91, '00:12'],
  ['and again', placed(90.5), 103, '00:12'],
  ['which end at one second', placed(90.5), 102, '00:01'],
])('the clock of a running order %s', (_, createdAt, seconds, shown) => {
  expect(orderClock(createdAt, now, now + seconds * 1000)).toBe(shown);
});
