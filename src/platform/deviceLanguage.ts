import { Settings } from 'react-native';

/** As the customer has ordered them, such as "ar-AE". */
const languages: string[] | undefined = Settings.get('AppleLanguages');

/** The language of the phone, as "ar" or "en". */
export const deviceLanguage = languages?.[0]?.split('-')[0];
