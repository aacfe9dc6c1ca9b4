import type { Bilingual } from '../answer';
import type { CountryName } from '../countries';
import { findPlace, type Point } from '../places';
import { streetAddress } from './streetNames';
import { toMap } from './tile';

export const countryNames: Record<CountryName, Bilingual> = {
  uae: { en: 'United Arab Emirates', ar: 'الإمارات العربية المتحدة' },
  oman: { en: 'Oman', ar: 'عُمان' },
  saudi: { en: 'Saudi Arabia', ar: 'المملكة العربية السعودية' },
  kuwait: { en: 'Kuwait', ar: 'الكويت' },
};

export const inOneLine = (parts: Bilingual[]): Bilingual => ({
  en: parts.map(({ en }) => en).join(', '),
  ar: parts.map(({ ar }) => ar).join('، '),
});

/** The area, emirate and country around a point, as far as they are known. */
export function surroundings(point: Point): Bilingual[] {
  const place = findPlace(point);
  if (!place) return [];
  const { region, emirate, country } = place;
  return [region?.name, emirate?.name, countryNames[country]].filter((name) => name !== undefined);
}

/** With the street that the map shows there; houses have numbers near towns only. */
export function addressOf(point: Point): Bilingual | undefined {
  const around = surroundings(point);
  if (!around.length) return undefined;
  const { house, street } = streetAddress(toMap(point));
  const numbered = { en: `${house} ${street.en}`, ar: `${house} ${street.ar}` };
  return inOneLine([around.length > 1 ? numbered : street, ...around]);
}
