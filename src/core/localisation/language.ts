import { forceRightToLeft } from '../../platform/layoutDirection';
import { ApiClient } from '../ApiClient';
import { readText, writeText } from '../deviceStorage';
import { restart } from '../restart';
import { StorageKeys } from '../StorageKeys';
import { store } from '../store/appStore';
import { SessionActionTypes } from '../store/SessionActionTypes';
import { i18n, type Language } from './Localization';

/** Turns texts and layout to a language; the layout follows at the app's next start. */
function turnTo(language: Language) {
  i18n.changeLanguage(language);
  forceRightToLeft(language === 'ar');
}

/** Before the first choice nothing is applied, and the server is told no language. */
export function applyStoredLanguage() {
  const language = readText(StorageKeys.SelectedLanguage) as Language | null;
  if (!language) return;
  ApiClient.setAppLanguage(language);
  store.dispatch({ type: SessionActionTypes.SET_LANGUAGE, data: language });
  turnTo(language);
}

export function changeLanguage(language: Language) {
  writeText(StorageKeys.SelectedLanguage, language);
  turnTo(language);
  return restart();
}
