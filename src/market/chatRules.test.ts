/*
 * Checks how the time of a chat message reads, and who counts as the other member of a
 * conversation.
 */
import dayjs from 'dayjs';

import { otherMember, writtenAtText } from './chatRules';
import { ChatThread } from './records';

/**
 * Counted back from the current day, so that "Today" and "Yesterday" hold whenever the tests run.
 */
const at = (daysAgo: number, time: string) =>
  `${dayjs().subtract(daysAgo, 'days').format('YYYY-MM-DD')} ${time}`;

test.each([
  [at(0, '00:00:00'), 'Today 12:00 am'],
  [at(0, '21:05:59'), 'Today 09:05 pm'],
  [at(1, '23:59:59'), 'Yesterday 11:59 pm'],
  ['2026-01-02 13:00:00', '2026-01-02 01:00 pm'],
  ['soon', ''],
  [undefined, ''],
])('a message of %s was written "%s"', (date, text) => {
  expect(writtenAtText(date)).toBe(text);
});

test('its owner talks with whoever asks about an ad, and everybody else with its owner', () => {
  const thread = ChatThread({ id: 1, ad: { id: 5, user: { id: 7 } }, sender: { id: 8 } });
  // Customer 7 posted the ad and gets the sender 8; customer 8 gets the poster 7.
  expect([7, 8].map((id) => otherMember(thread, { id })?.id)).toEqual([8, 7]);
});
