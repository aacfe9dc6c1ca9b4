/** How texts are compared: nobody types the small marks of Arabic letters. */
export const plainText = (text: string) =>
  text.normalize('NFKD').replace(/\p{M}/gu, '').replace(/ة/g, 'ه').toLowerCase();
