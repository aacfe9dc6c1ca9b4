/** Shown texts that the string tables lack. */
export const addedTexts = {
  en: {
    'Try again': 'Try again',
    'Main address': 'Main address',
  },
  ar: {
    'Try again': 'حاول مرة أخرى',
    'Main address': 'العنوان الاساسي',
  },
};
