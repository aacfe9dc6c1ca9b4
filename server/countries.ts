import { roundSum, sumText } from '../src/core/sums';
import type { Language } from './answer';

/** The served countries by the name of their server. */
export const countries = {
  uae: {
    id: 0,
    name: 'الإمارات العربيه المتحده',
    name_en: 'UAE',
    code: 'AE',
    phone_code: '971',
    lat: 24.4335,
    lng: 54.5609,
    currency: { en: 'AED', ar: 'درهم' },
    tax: 0.05,
  },
  oman: {
    id: 1,
    name: 'عمان',
    name_en: 'Oman',
    code: 'OM',
    phone_code: '968',
    lat: 23.588,
    lng: 58.3829,
    currency: { en: 'OMR', ar: 'ر.ع' },
    tax: 0.05,
  },
  saudi: {
    id: 2,
    name: 'السعودية',
    name_en: 'Saudi Arabia',
    code: 'SA',
    phone_code: '966',
    lat: 24.7136,
    lng: 46.6753,
    currency: { en: 'SAR', ar: 'ر.س' },
    tax: 0.15,
  },
  kuwait: {
    id: 3,
    name: 'الكويت',
    name_en: 'Kuwait',
    code: 'KW',
    phone_code: '965',
    lat: 29.3759,
    lng: 47.9774,
    currency: { en: 'KWD', ar: 'د.ك' },
    tax: 0,
  },
};

export type CountryName = keyof typeof countries;

/** Amounts have as many decimals as the money of the country. */
export const rounded = (amount: number, country: CountryName) =>
  roundSum(amount, countries[country].id);
export const decimal = (amount: number, country: CountryName) =>
  sumText(amount, countries[country].id);

/** An amount as an order or a page of that country and language shows it. */
export const money = (
  amount: number,
  { country, language }: { country: CountryName; language: Language },
) => `${decimal(amount, country)} ${countries[country].currency[language]}`;
