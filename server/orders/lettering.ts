import type { Language } from '../answer';

/** Letters and digits of the languages that run from left to right; digits do so in Arabic too. */
const rightward = String.raw`(?!\p{Script=Arabic})[\p{L}\p{N}]`;
const between = String.raw`[^\p{Script=Arabic}،؛؟]*`;

/** What runs the other way than the text around it, such as a number in Arabic. */
const islands = {
  ar: new RegExp(`(-|[+#*][+#* ]*)?${rightward}(${between}(${rightward}|%))?`, 'gu'),
  en: /\p{Script=Arabic}([^A-Za-z]*\p{Script=Arabic})?/gu,
};

const mirrored: Record<string, string> = { '(': ')', ')': '(', '[': ']', ']': '[' };

/** The font turns a word with Arabic letters itself. */
function arabicWord(word: string) {
  const signs = word.replace(/[()[\]]/g, (sign) => mirrored[sign]!);
  return /\p{Script=Arabic}/u.test(word) ? signs : [...signs].reverse().join('');
}

/** The pieces of a line in the order in which they stand on paper, from the left. */
export function piecesOf(line: string, language: Language): string[] {
  const isArabic = language === 'ar';
  const around = (text: string) => (isArabic ? text.split(/( )/).map(arabicWord) : [text]);
  const pieces: string[] = [];
  let end = 0;
  for (const { 0: island, index } of line.matchAll(islands[language])) {
    pieces.push(...around(line.slice(end, index)));
    pieces.push(...(isArabic ? [island] : piecesOf(island, 'ar')));
    end = index + island.length;
  }
  pieces.push(...around(line.slice(end)));
  const written = pieces.filter(Boolean);
  return isArabic ? written.reverse() : written;
}
