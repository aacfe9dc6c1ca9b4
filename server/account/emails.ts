/**
 * Checks only an address's form: salem@example fails, as its domain has no dot.
 */
export const isEmail = (text: string) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text);

export const wrongEmail = {
  en: 'Please enter a valid e-mail address',
  ar: 'من فضلك أدخل بريداً إلكترونياً صحيحاً',
};
