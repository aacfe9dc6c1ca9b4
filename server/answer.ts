import type { Request, Response } from 'express';

import type { PageNumbers } from './pages';
import type { PaymentMethods } from './paymentMethods';

/** A text in both languages; a request gets it in its own. */
export interface Bilingual {
  en: string;
  ar: string;
}

const isBilingual = (value: object): value is Bilingual => 'en' in value && 'ar' in value;

function inLanguage(value: unknown, language: 'en' | 'ar'): unknown {
  if (Array.isArray(value)) return value.map((entry) => inLanguage(entry, language));
  if (typeof value !== 'object' || value === null) return value;
  if (isBilingual(value)) return value[language];
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, inLanguage(field, language)]),
  );
}

export const languageOf = (request: Request) => (request.get('lang') === 'ar' ? 'ar' : 'en');

/** What some answers tell beside their data. */
interface Beside {
  /** Of a page of a list. */
  meta?: PageNumbers;
  /** Of all carts together. */
  global_payment_methods?: PaymentMethods;
}

export function answer(response: Response, data: unknown, msg = '', beside: Beside = {}) {
  response.json({ status: 200, data: inLanguage(data, languageOf(response.req)), msg, ...beside });
}

/** Refuses with an HTTP status and says why in the customer's language. */
export function refuse(response: Response, status: number, msg: Bilingual) {
  response.status(status).json({ status, data: null, msg: msg[languageOf(response.req)] });
}
