import { forceRightToLeft } from '../../platform/layoutDirection';
import { readText, writeText } from '../deviceStorage';
import { ApiClient } from '../requests/ApiClient';
import { restart } from '../restart';
import { StorageKeys } from '../StorageKeys';
import { dispatch } from '../store/appStore';
import { SessionActionTypes } from '../store/SessionActionTypes';
import type { Language } from './Localization';

/** The direction follows the language from the app's next start on. */
const mirrorFor = (language: Language) => forceRightToLeft(language === 'ar');

/** Before the first choice nothing is applied, and the server is told no language. */
export function applyStoredLanguage() {
  const language = readText(StorageKeys.SelectedLanguage) as Language | null;
  if (!language) return;
  ApiClient.setAppLanguage(language);
  dispatch({ type: SessionActionTypes.SET_LANGUAGE, data: language });
  mirrorFor(language);
}

/** Texts and layout change together, by a restart. */
export function changeLanguage(language: Language) {
  writeText(StorageKeys.SelectedLanguage, language);
  mirrorFor(language);
  return restart();
}
