import { isRTL } from './Localization';

/** Unseen marks: they say where a line begins, and keep what stands between the last two together. */
const lineStart = isRTL ? '\u200F' : '\u200E';
const partStart = '\u2068';
const partEnd = '\u2069';

type Part = string | number | null | undefined | false;

/**
 * One line of names, times or amounts, without those that are missing. They stand in the order of the
 * layout, whatever their letters: else the first letter turns the whole line, and two names in the
 * other script change places.
 */
export function joinParts(parts: Part[], separator = ' - ') {
  const present = parts.filter((part) => part || part === 0);
  const line = present.join(separator);
  const isPlainEnglish = !isRTL && !/[\u0600-\u06FF]/.test(line);
  if (!line || isPlainEnglish) return line;
  return lineStart + present.map((part) => partStart + part + partEnd).join(separator);
}
