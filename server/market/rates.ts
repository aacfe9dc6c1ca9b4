/** What a dirham is in the money of each country that has a market, roughly. */
export const rates = { uae: 1, oman: 0.1, saudi: 1 };

export type MarketCountry = keyof typeof rates;
