import type { Request, Response } from 'express';

/** A text in both languages; a request gets it in its own. */
export interface Bilingual {
  en: string;
  ar: string;
}

export type Language = keyof Bilingual;

const isBilingual = (value: object): value is Bilingual => 'en' in value && 'ar' in value;

function inLanguage(value: unknown, language: Language): unknown {
  if (Array.isArray(value)) return value.map((entry) => inLanguage(entry, language));
  if (typeof value !== 'object' || value === null) return value;
  if (isBilingual(value)) return value[language];
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, inLanguage(field, language)]),
  );
}

export const languageOf = (request: Request) => (request.get('lang') === 'ar' ? 'ar' : 'en');

/** Some answers tell more beside their data, such as the number of pages. */
export function answer(response: Response, data: unknown, beside: object = {}) {
  response.json({
    status: 200,
    data: inLanguage(data, languageOf(response.req)),
    msg: '',
    ...beside,
  });
}

/** Says why in the customer's language. A few requests refuse in the body of an answer with HTTP status 200. */
export function refuse(response: Response, status: number, msg: Bilingual, httpStatus = status) {
  response.status(httpStatus).json({ status, data: null, msg: msg[languageOf(response.req)] });
}
