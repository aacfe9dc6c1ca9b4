/** The calling code that phone numbers start with in a country, by its id. */
export const callingCodeOf = (countryId: number | undefined) =>
  (countryId === 1 && '968') || (countryId === 2 && '966') || '971';
