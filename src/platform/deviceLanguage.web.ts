/**
 * Takes what stands before the first hyphen, so "ar-AE" gives "ar".
 */
export const deviceLanguage: string | undefined = navigator.language.split('-')[0];
