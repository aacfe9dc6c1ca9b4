import type { ArabicStrings } from './ArabicStrings';
import type { EnglishStrings } from './EnglishStrings';

type TableKey = keyof typeof EnglishStrings | keyof typeof ArabicStrings;

interface OwnTexts<Key extends string> {
  en: Record<Key, string>;
  ar: Record<NoInfer<Key>, string>;
}

/** Texts beside the string tables: each in both languages, and under a key that the tables lack. */
export const ownTexts = <Key extends string>(
  texts: OwnTexts<Key> & { en: { [Taken in TableKey]?: never } },
): OwnTexts<Key> => texts;
