/*
 * Checks the conversion to 24 hours and the rule that closes a slot once its hour has begun.
 */
import { convertTimeTo24, isTimeEligableToMakeOrder } from './slotTimes';

test.each([
  ['9:00 AM', '9:00'],
  ['09:30 am', '09:30'],
  ['02:30 PM', '14:30'],
  ['12:00 PM', '12:00'],
  ['12:15 AM', '00:15'],
  ['21:00', '21:00'],
])('%s is %s', (sent, time) => expect(convertTimeTo24(sent)).toBe(time));

// Only hours are compared: at 09:15 a slot from 09:30 is closed, as 9 isn't less than 9.
test.each([
  ['11:59', '12:00 PM', true],
  ['12:10', '12:00 PM', false],
  ['09:15', '09:30 AM', false],
  ['08:59', '09:30 AM', true],
  ['13:00', '02:00 PM', true],
  ['00:30', '12:00 AM', false],
])('at %s the slot from %s', (now, start, isOpen) => {
  jest.useFakeTimers({ now: new Date(`2027-01-31T${now}`) });
  expect(isTimeEligableToMakeOrder(start)).toBe(isOpen);
  jest.useRealTimers();
});
