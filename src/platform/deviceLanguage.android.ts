import { I18nManager } from 'react-native';

/** The language of the phone, as "ar" or "en". */
export const deviceLanguage = I18nManager.getConstants().localeIdentifier?.split(/[-_]/)[0];
