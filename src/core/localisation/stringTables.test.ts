/*
 * Holds the English and Arabic string tables against each other, so that a key, placeholder or
 * stray space that changes in one of them fails a test. Known exceptions are listed by key, and a
 * text added, mended or removed may need its list or count changed too.
 */
import { ArabicStrings } from './ArabicStrings';
import { EnglishStrings } from './EnglishStrings';

const english: Record<string, string> = EnglishStrings;
const arabic: Record<string, string> = ArabicStrings;

/**
 * Sorting goes by character code, so capitals come before small letters: 'paid plan' stands after
 * 'Phone number' in an expected list.
 */
const keysWhere = (table: Record<string, string>, test: (text: string, key: string) => boolean) =>
  Object.entries(table)
    .filter(([key, text]) => test(text, key))
    .map(([key]) => key)
    .sort();

/**
 * Sorted, because a translation may put the same placeholders in another order.
 */
const placeholders = (text = '') => (text.match(/\{\{.*?\}\}/g) ?? []).sort().join();

test('the tables hold the same keys but for six', () => {
  expect(Object.keys(english)).toHaveLength(828);
  // 828 English keys, less the five that Arabic lacks, plus its one own key, make 824.
  expect(Object.keys(arabic)).toHaveLength(824);
  expect(keysWhere(arabic, (_, key) => !(key in english))).toEqual(['OnlinePaymentes']);
  expect(keysWhere(english, (_, key) => !(key in arabic))).toEqual([
    'Date of birth',
    'Enter your phone number',
    'Heads OF Departments',
    'Phone number',
    'paid plan',
  ]);
});

test('both languages fill the same placeholders', () => {
  const differing = keysWhere(
    arabic,
    (text, key) => placeholders(text) !== placeholders(english[key]),
  );
  // A key without an English text compares as having no placeholders.
  expect(differing).toEqual([]);
  expect(keysWhere(english, (text) => /[{}]/.test(text))).toEqual([
    'You have in your wallet {{wallet}}',
    'You have {{points}} Points',
  ]);
});

test('no text is left in the other language', () => {
  expect(keysWhere(english, (text) => /\p{Script=Arabic}/u.test(text))).toEqual([]);
  expect(keysWhere(arabic, (text) => !/\p{Script=Arabic}/u.test(text))).toEqual([
    '?',
    'OnlinePaymentes',
  ]);
  // Names inside placeholders are Latin in both languages, so they are cut out first.
  const latinWords = keysWhere(arabic, (text) => /[a-z]/i.test(text.replace(/\{\{.*?\}\}/g, '')));
  expect(latinWords).toEqual(['OTP Verification', 'OnlinePaymentes', 'SMS', 'WhatsappError']);
});

test('a space stands at the end of a text only where a screen relies on it', () => {
  const consent = 'Your registration of data on the Kalvora application is an implied consent to';
  expect(keysWhere(english, (text) => text !== text.trim())).toEqual(['You have', consent]);
  expect(keysWhere(arabic, (text) => text !== text.trimEnd())).toEqual([
    'You have',
    consent,
    'e-gift card',
    'sent delivered handed',
  ]);
  expect(keysWhere(arabic, (text) => text !== text.trimStart())).toEqual([
    'Reviews',
    'chat kalvora',
  ]);
});
