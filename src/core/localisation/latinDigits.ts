/** Arabic keyboards type digits of their own, which the server does not read as numbers. */
export const latinDigits = (text: string) =>
  text.replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16));
