import { countryRules } from './countries';

/** What is charged: app and server have to round alike. */
export function roundSum(sum: number, country: number) {
  const parts = 10 ** countryRules(country).decimals;
  return Math.round(sum * parts) / parts;
}

/** With all decimals, also where it is round. */
export const sumText = (sum: number, country: number) =>
  roundSum(sum, country).toFixed(countryRules(country).decimals);
