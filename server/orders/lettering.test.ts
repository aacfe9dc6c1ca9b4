/*
 * Checks that piecesOf puts the pieces of mixed Arabic and Latin lines in their order from the
 * left, with numbers kept whole and brackets mirrored in Arabic text.
 */
import { piecesOf } from './lettering';

test.each([
  ['ar', 'خروف نعيمي', ['نعيمي', ' ', 'خروف']],
  ['ar', '-12.50 درهم', ['درهم', ' ', '-12.50']],
  ['ar', 'شارع 12، Palm Tower', ['Palm Tower', ' ', '،', '12', ' ', 'شارع']],
  ['ar', 'مسجد (قرب 5)، دبي', ['دبي', ' ', '،(', '5', ' ', ')قرب', ' ', 'مسجد']],
  ['en', 'Flat 5, شارع 12 دبي, UAE', ['Flat 5, ', 'دبي', ' ', '12', ' ', 'شارع', ', UAE']],
] as const)(
  'on paper a line in "%s" such as %s has its words in order',
  (language, line, pieces) => {
    expect(piecesOf(line, language)).toEqual(pieces);
  },
);
