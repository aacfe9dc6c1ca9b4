import { createInstance } from 'i18next';

import { deviceLanguage } from '../../platform/deviceLanguage';
import { allowRightToLeft, startedRightToLeft } from '../../platform/layoutDirection';
import { readText } from '../deviceStorage';
import { StorageKeys } from '../StorageKeys';
import { addedTexts } from './addedTexts';
import { ArabicStrings } from './ArabicStrings';
import { EnglishStrings } from './EnglishStrings';
import { spokenNames } from './spokenNames';

export type Language = 'en' | 'ar';

/** Whether the layout of this run is mirrored. */
export const isRTL = startedRightToLeft;
allowRightToLeft(isRTL);

/** Its language is that of the whole run: the chosen one, and before a choice the phone's. */
export const i18n = createInstance();

i18n.init({
  resources: {
    en: { translation: { ...EnglishStrings, ...addedTexts.en, ...spokenNames.en } },
    ar: { translation: { ...ArabicStrings, ...addedTexts.ar, ...spokenNames.ar } },
  },
  lng: readText(StorageKeys.SelectedLanguage) ?? deviceLanguage,
  fallbackLng: 'en',
  initAsync: false,
  // Keys are sentences: their full stops and colons are part of them.
  keySeparator: false,
  nsSeparator: false,
  interpolation: { escapeValue: false },
});

/** The keys of all texts. A text that the tables of strings lack gets a row in `addedTexts`. */
export type TextKey =
  keyof typeof EnglishStrings | keyof typeof addedTexts.en | keyof typeof spokenNames.en;

/** The text of a key in the current language, else in English. */
export const strings = (key: TextKey, params?: Record<string, string | number>): string =>
  i18n.t(key, params);
