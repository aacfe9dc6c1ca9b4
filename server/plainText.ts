/** How texts are compared: nobody types the small marks of Arabic letters. */
export const plainText = (text: string) =>
  text.normalize('NFKD').replace(/\p{M}/gu, '').replace(/ة/g, 'ه').toLowerCase();

/** Whether each word sought stands somewhere in a text. */
export function holdsWords(text: string, sought: string) {
  const known = plainText(text);
  const words = plainText(sought).split(/\s+/);
  return words.every((word) => known.includes(word));
}
