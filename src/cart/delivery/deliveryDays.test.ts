/*
 * Checks how delivery settings turn into the dates or counted days on offer, and what those are
 * called. The expected names are the English ones, so the tests rely on a language that isn't
 * written from right to left.
 */
import { checkIfDateOrDay, dayLabel, rangeDateSetup } from './deliveryDays';

const settings = { not_available_dates: [], available_days: [] };

// Both ends count, since the range runs to the day before `date_to` plus one: from 31 January to
// 31 January gives one date. A missing or unreadable end compares as false, which leaves the list
// empty.
test.each([
  ['one day', '2027-01-31', '2027-01-31', [], ['2027-01-31']],
  [
    'the end of a month',
    '2027-01-31',
    '2027-02-02',
    [],
    ['2027-01-31', '2027-02-01', '2027-02-02'],
  ],
  [
    'days that are taken',
    '2027-01-31',
    '2027-02-03',
    ['2027-01-31', '2027-02-02'],
    ['2027-02-01', '2027-02-03'],
  ],
  ['an end before its beginning', '2027-02-02', '2027-01-31', [], []],
  ['no end', '2027-01-31', undefined, [], []],
  ['a beginning that is no date', 'soon', '2027-01-31', [], []],
])('a range with %s', (_, date_from, date_to, not_available_dates, dates) => {
  expect(rangeDateSetup({ ...settings, date_from, date_to, not_available_dates })).toEqual(dates);
});

test('a long range offers a month, without what is taken of it', () => {
  const dates = rangeDateSetup({
    ...settings,
    date_from: '2027-03-01',
    date_to: '2027-04-10',
    not_available_dates: ['2027-03-02'],
  });
  // The limit of 31 counts the dates on offer, not the days passed over: 30 dates in March without
  // the 2nd, then 1 April.
  expect([dates.length, dates[1], dates.at(-1)]).toEqual([31, '2027-03-03', '2027-04-01']);
});

test('a date is called by its weekday, a counted day by its place, and nothing else has a name', () => {
  const days = ['2024-03-01', 'First day', 'Day 1', '', 1, 4, 0, 5];
  // Only 1 to 4 have names of their own, and a text has to match the date format exactly.
  expect(days.map(dayLabel)).toEqual(['Friday', '', '', '', 'First day', 'Fourth day', '', '']);
});

test('several carts choose among dates, or among days under their numbers', () => {
  const range = { ...settings, date_from: '2027-01-31', date_to: '2027-01-31' };
  const date = { title: '2027-01-31', day: '2027-01-31' };
  for (const date_style of ['range', 'date']) {
    expect(checkIfDateOrDay({ ...range, date_style })).toEqual([date]);
  }
  // Day 7 has no name of its own, so it falls back to its number.
  expect(checkIfDateOrDay({ ...settings, date_style: 'days', available_days: [2, 4, 7] })).toEqual([
    { id: 2, title: 'Second day' },
    { id: 4, title: 'Fourth day' },
    { id: 7, title: 'Day 7' },
  ]);
});
