import type { buildSettings } from './buildSettings';

interface CountryRules {
  /** Its servers, by their names in the build settings. */
  meatServer: keyof typeof buildSettings.meatServers;
  marketServer: keyof typeof buildSettings.marketServers;
  /** What phone numbers start with, and the letters of the country whose code that is. */
  callingCode: string;
  letters: string;
  /** The words with which the server names it. */
  names: string[];
  /** By this word the server tells in which ways codes are sent. */
  codeSettings: 'uae' | 'oman' | 'saudi';
  /** A rial of Oman and a dinar have a thousand parts. */
  decimals: 2 | 3;
  /** What the instalment kit calls its money, if it knows it. */
  instalmentCurrency: 'AED' | 'SAR' | 'KWD' | undefined;
}

const uae: CountryRules = {
  meatServer: 'uae',
  marketServer: 'uae',
  callingCode: '971',
  letters: 'AE',
  names: ['uae'],
  codeSettings: 'uae',
  decimals: 2,
  instalmentCurrency: 'AED',
};

const oman: CountryRules = {
  meatServer: 'oman',
  marketServer: 'oman',
  callingCode: '968',
  letters: 'OM',
  names: ['oman'],
  codeSettings: 'oman',
  decimals: 3,
  instalmentCurrency: undefined,
};

const saudi: CountryRules = {
  meatServer: 'saudi',
  marketServer: 'saudi',
  callingCode: '966',
  letters: 'SA',
  names: ['saudi'],
  codeSettings: 'saudi',
  decimals: 2,
  instalmentCurrency: 'SAR',
};

/** Its market, and all about phone numbers, are those of the Emirates. */
const kuwait: CountryRules = {
  meatServer: 'kuwait',
  marketServer: 'uae',
  callingCode: '971',
  letters: 'AE',
  names: ['kuwait', 'qatar'],
  codeSettings: 'uae',
  decimals: 3,
  instalmentCurrency: 'KWD',
};

/** By their ids. */
const countries = [uae, oman, saudi, kuwait];

/** All that differs from country to country. One that isn't known is served like the Emirates. */
export const countryRules = (id = 0) => countries[id] ?? uae;

/** The id of the country that the server means; any other word is the Emirates. */
export const countryNamed = (word = '') =>
  Math.max(
    0,
    countries.findIndex(({ names }) => names.includes(word)),
  );

/** Countries without a market of their own share that of the Emirates. */
export const haveSameMarket = (id?: number, otherId?: number) =>
  countryRules(id).marketServer === countryRules(otherId).marketServer;

export const hasOwnMarket = (id = 0) => !id || !haveSameMarket(id, 0);
