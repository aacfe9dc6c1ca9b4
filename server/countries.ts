/** The served countries by the name of their server. */
export const countries = {
  uae: {
    id: 0,
    name: 'الإمارات العربيه المتحده',
    name_en: 'UAE',
    code: 'AE',
    phone_code: '971',
    currency: { en: 'AED', ar: 'درهم' },
  },
  oman: {
    id: 1,
    name: 'عمان',
    name_en: 'Oman',
    code: 'OM',
    phone_code: '968',
    currency: { en: 'OMR', ar: 'ر.ع' },
  },
  saudi: {
    id: 2,
    name: 'السعودية',
    name_en: 'Saudi Arabia',
    code: 'SA',
    phone_code: '966',
    currency: { en: 'SAR', ar: 'ر.س' },
  },
  kuwait: {
    id: 3,
    name: 'الكويت',
    name_en: 'Kuwait',
    code: 'KW',
    phone_code: '965',
    currency: { en: 'KWD', ar: 'د.ك' },
  },
};

export type CountryName = keyof typeof countries;
