/*
 * Feeds the readers loosely typed input and checks how far a fault reaches: a field, a list entry
 * or the whole record.
 */
import { amount, flag, id, list, maybe, number, price, record, text, textOrNone } from './readers';

jest.spyOn(console, 'warn').mockImplementation();

interface Card {
  id: number;
  name?: string;
  mobile: string;
  price?: number | string;
  liked: boolean;
  count?: number;
  shop?: { name?: string };
  rows: { id: number }[];
}
/**
 * name has no reader because record copies optional texts itself; mobile is required, so it needs
 * one.
 */
const Card = record<Card>({
  id,
  mobile: textOrNone,
  price: amount,
  liked: flag,
  count: number,
  shop: maybe(record<{ name?: string }>({})),
  rows: list(record<{ id: number }>({ id })),
});

test('records are made of whatever was sent', () => {
  const usual = { liked: '1', count: '2', shop: { name: 'Palm' }, rows: [{ id: '7' }, null, {}] };
  // A reader that throws is asked again with undefined, so rows becomes an empty list and shop
  // goes missing.
  const odd = {
    liked: null,
    count: 'many',
    shop: 'Palm',
    rows: {},
    name: { en: 'Lamb' },
    price: [],
  };

  // Four entries give two records: odd alone lacks an id, and 5 is no record. toEqual ignores
  // fields that are undefined.
  expect(
    list(Card)([
      { id: '1', name: 7, mobile: 501234567, price: '7.250', ...usual },
      { id: 2, mobile: true, ...odd },
      odd,
      5,
    ]),
  ).toEqual([
    {
      id: 1,
      name: '7',
      mobile: '501234567',
      price: '7.250',
      liked: true,
      count: 2,
      shop: { name: 'Palm' },
      rows: [{ id: 7 }],
    },
    { id: 2, mobile: '', liked: false, rows: [] },
  ]);
});

// Commas go only where groups of three follow one to three digits that don't start with 0.
// Otherwise number gives up, and the text is shown unchanged.
test.each([
  ['1,450.00', 1450, '1450.00'],
  ['1,450', 1450, '1450'],
  ['-12,345,678.5', -12345678.5, '-12345678.5'],
  ['1450.00', 1450, '1450.00'],
  // These may be decimals, or a mistake.
  ['1,45', undefined, '1,45'],
  ['0,250', undefined, '0,250'],
  ['14,50,000', undefined, '14,50,000'],
  ['1450,000', undefined, '1450,000'],
  ['on request', undefined, 'on request'],
])('%s is the number %s, and shows as %s', (sent, counted, shown) => {
  expect([number(sent), amount(sent), price(sent)]).toEqual([counted, shown, shown]);
});

test('a record that holds all of another one reads its fields the same way', () => {
  const FullCard = record<Card & { about?: string; code: string }>({ ...Card.fields, code: text });
  expect(FullCard({ id: '1', liked: '0', about: 'Lamb', code: 7 })).toMatchObject({
    id: 1,
    liked: false,
    about: 'Lamb',
    code: '7',
  });
  // code is required and text also throws on undefined, so the whole record fails.
  expect(() => FullCard({ id: 1 })).toThrow();
});
