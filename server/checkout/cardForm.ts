/*
 * Makes the fields and buttons of a card form in the language asked for, and checks the card that
 * such a form sends. The patterns in the fields allow spaces and a slash, so the check looks at
 * the digits alone.
 */
import type { Language } from '../answer';
import { textIn, type SentFields } from '../sentFields';

const texts = {
  number: { en: 'Card number', ar: 'رقم البطاقة' },
  expiry: { en: 'Valid until (MM/YY)', ar: 'صالحة حتى (شهر/سنة)' },
  code: { en: 'Security code', ar: 'رمز الأمان' },
  pay: { en: 'Pay', ar: 'ادفع' },
  refuse: { en: 'Refuse', ar: 'ارفض' },
  sample: {
    en: 'This is a sample page: nothing is charged.',
    ar: 'هذه صفحة تجريبية: لن يُخصم أي مبلغ.',
  },
};

/** Filled in, so that one press is enough to try it. */
export const cardFields = (language: Language) => `
      ${field(texts.number[language], 'number', '4000 1234 5678 9010', '[0-9 ]{13,23}')}
      <div class="pair">
        ${field(texts.expiry[language], 'expiry', '12/30', '(0[1-9]|1[0-2]) ?/? ?[0-9]{2}')}
        ${field(texts.code[language], 'code', '123', '[0-9]{3,4}')}
      </div>`;

/**
 * The digits run left to right on an Arabic page too.
 */
const field = (label: string, name: string, value: string, pattern: string) =>
  `<label>${label}
        <input name="${name}" value="${value}" pattern="${pattern}" dir="ltr" inputmode="numeric" autocomplete="off" required />
      </label>`;

/**
 * Both buttons send the field outcome, each with its own value. formnovalidate lets the customer
 * refuse even when the card fields are empty or wrong.
 */
export const payButtons = (language: Language) => `
      <button name="outcome" value="pay">${texts.pay[language]}</button>
      <button name="outcome" value="refuse" class="light" formnovalidate>${texts.refuse[language]}</button>
      <small>${texts.sample[language]}</small>`;

/**
 * 12/30 becomes 1230, the form that isCard expects of an expiry: a month from 01 to 12 and two
 * digits for the year.
 */
export const digitsIn = (sent: unknown) => textIn(sent).replace(/\D/g, '');

/** Whether the card of a sent form can be charged. */
export const isCard = ({ number, expiry, code }: SentFields) =>
  /^\d{13,19}$/.test(digitsIn(number)) &&
  /^(0[1-9]|1[0-2])\d\d$/.test(digitsIn(expiry)) &&
  /^\d{3,4}$/.test(digitsIn(code));
