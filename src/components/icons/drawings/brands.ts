import { logo } from '../art/logo';
import {
  apple,
  facebook,
  facebookLetter,
  google,
  instagram,
  whatsApp,
  x,
  youtube,
} from '../art/marks';
import type { Drawings } from '../Drawing';

/** The app's own mark, and those of outside services in their colours. */
export const brands = {
  Logo: { art: logo, size: 96 },
  Google: { art: google, size: 30, label: 'Google' },
  Facebook: { art: facebook, size: 30, color: '#0866FF', label: 'Facebook' },
  Facebook2: { art: facebookLetter, color: '#0866FF' },
  Apple: { art: apple, size: 32, color: '#000000', label: 'Apple' },
  Twitter: { art: x, color: '#000000' },
  Instgram: { art: instagram, color: '#FF0069' },
  WhatsApp: { art: whatsApp, color: '#25D366' },
  Youtube: { art: youtube, color: '#FF0000' },
} satisfies Drawings;
