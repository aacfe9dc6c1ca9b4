const phoneCountries: Record<number, { callingCode: string; letters: string } | undefined> = {
  1: { callingCode: '968', letters: 'OM' },
  2: { callingCode: '966', letters: 'SA' },
};

/** What phone numbers start with in a country, by its id, and whose code that is. */
export const phoneCountryOf = (countryId: number | undefined) =>
  phoneCountries[countryId ?? 0] ?? { callingCode: '971', letters: 'AE' };

export const callingCodeOf = (countryId: number | undefined) =>
  phoneCountryOf(countryId).callingCode;
