import { PaymentMethod } from '../../src/checkout/records';
import { escapeHtml } from '../../src/core/webPages';
import type { Bilingual } from '../answer';
import { countries } from '../countries';
import type { SampleOrder } from '../orders/order';
import type { SampleCard } from './savedCards';

const texts = {
  payment: { en: 'Payment', ar: 'الدفع' },
  order: { en: 'Order', ar: 'الطلب' },
  pay: { en: 'Pay', ar: 'ادفع' },
  refuse: { en: 'Refuse', ar: 'ارفض' },
  card: { en: 'Your card', ar: 'بطاقتك' },
  number: { en: 'Card number', ar: 'رقم البطاقة' },
  expiry: { en: 'Valid until (MM/YY)', ar: 'صالحة حتى (شهر/سنة)' },
  code: { en: 'Security code', ar: 'رمز الأمان' },
  sample: {
    en: 'This is a sample page: nothing is charged.',
    ar: 'هذه صفحة تجريبية: لن يُخصم أي مبلغ.',
  },
  tryAgain: { en: 'Try again', ar: 'حاول مرة أخرى' },
};

const results = {
  success: {
    sign: '✓',
    title: { en: 'Thank you, your payment has arrived', ar: 'شكراً، تم استلام دفعتك' },
  },
  failed: {
    sign: '!',
    title: { en: 'The payment did not go through', ar: 'لم تتم عملية الدفع' },
  },
  paid: {
    sign: '✓',
    title: { en: 'Nothing is left to pay for this order', ar: 'لا يوجد مبلغ متبقٍ لهذا الطلب' },
  },
};

const services: Record<number, Bilingual> = {
  [PaymentMethod.Tamara]: { en: 'Tamara', ar: 'تمارا' },
  [PaymentMethod.Tabby]: { en: 'Tabby', ar: 'تابي' },
};

/** Where an order is paid, with a card that is saved or typed here, or by instalments. */
export function paymentPage(order: SampleOrder, card?: SampleCard) {
  const { language, payment } = order;
  const service = services[payment.method];
  return page(
    language,
    texts.payment[language],
    `<form method="post">
      ${amountOf(order)}
      ${
        service
          ? row(service[language], instalments(payment.instalments)[language])
          : card
            ? row(texts.card[language], `<bdi dir="ltr">${escapeHtml(card.card)}</bdi>`)
            : cardFields(language)
      }
      <button name="outcome" value="pay">${texts.pay[language]}</button>
      <button name="outcome" value="refuse" class="light" formnovalidate>${texts.refuse[language]}</button>
      <small>${texts.sample[language]}</small>
    </form>`,
  );
}

/** The app reads the element "status"; people read the rest. */
export function resultPage(order: SampleOrder, result: keyof typeof results, wayBack?: string) {
  const { language } = order;
  const { sign, title } = results[result];
  return page(
    language,
    title[language],
    `<div class="sign ${result}" aria-hidden="true">${sign}</div>
    ${amountOf(order)}
    ${result === 'paid' ? '' : `<span id="status" hidden>${result}</span>`}
    ${wayBack ? `<a href="${escapeHtml(wayBack)}">${texts.tryAgain[language]}</a>` : ''}`,
  );
}

/** Nobody knows whose order it was meant to be, so it speaks both languages. */
export const unknownPage = () =>
  page('en', 'This order does not exist', '<p lang="ar" dir="rtl">هذا الطلب غير موجود</p>');

const instalments = (count?: number): Bilingual => ({
  en: count ? `${count} instalments` : 'Instalments',
  ar: count ? `${count} دفعات` : 'دفعات',
});

function amountOf({ id, country, language, sums }: SampleOrder) {
  const amount = `${sums.due.toFixed(2)} ${countries[country].currency[language]}`;
  return `<p class="amount">${texts.order[language]} <bdi dir="ltr">#${id}</bdi><strong>${amount}</strong></p>`;
}

const row = (name: string, value: string) =>
  `<p class="row"><span>${name}</span><strong>${value}</strong></p>`;

/** Filled in, so that one press is enough to try it. */
const cardFields = (language: 'en' | 'ar') => `
      ${field(texts.number[language], 'number', '4000 1234 5678 9010', '[0-9 ]{13,23}')}
      <div class="pair">
        ${field(texts.expiry[language], 'expiry', '12/30', '(0[1-9]|1[0-2]) ?/? ?[0-9]{2}')}
        ${field(texts.code[language], 'code', '123', '[0-9]{3,4}')}
      </div>`;

const field = (label: string, name: string, value: string, pattern: string) =>
  `<label>${label}
        <input name="${name}" value="${value}" pattern="${pattern}" dir="ltr" inputmode="numeric" autocomplete="off" required />
      </label>`;

const page = (language: 'en' | 'ar', title: string, content: string) => `<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <style>
      * { box-sizing: border-box }
      body { margin: 0; padding: 24px 16px; font: 16px/1.5 system-ui, sans-serif; color: #262626; background: #f5f5f5 }
      main { max-width: 420px; margin: auto; padding: 24px 20px; border-radius: 16px; background: #fff; box-shadow: 0 2px 12px rgb(0 0 0 / 8%) }
      h1 { margin: 0 0 16px; font-size: 22px; line-height: 1.3; text-align: center }
      p { margin: 0; text-align: center }
      form { display: grid; gap: 16px }
      .amount { color: #646464 }
      .amount strong { display: block; font-size: 30px; color: #0b4c24 }
      .row { display: flex; justify-content: space-between; padding: 14px 16px; border-radius: 10px; background: #eef1ef }
      .pair { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; align-items: end }
      label { font-size: 14px; color: #646464 }
      input { width: 100%; height: 48px; margin-top: 4px; padding: 0 12px; border: 1px solid #c8cfcb; border-radius: 10px; font: inherit; font-size: 16px; color: #161616 }
      input:invalid { border-color: #c62828 }
      button, a { display: block; width: 100%; padding: 12px; border: 1px solid #0b4c24; border-radius: 10px; font: inherit; font-weight: 600; text-align: center; text-decoration: none; color: #fff; background: #0b4c24; cursor: pointer }
      a { margin-top: 20px }
      button:active, a:active { opacity: 0.8 }
      .light { color: #0b4c24; background: #fff }
      small { text-align: center; color: #646464 }
      .sign { width: 64px; margin: 0 auto 16px; border-radius: 50%; font-size: 34px; line-height: 64px; text-align: center; color: #fff; background: #0b4c24 }
      .failed { background: #c62828 }
    </style>
  </head>
  <body>
    <main>
      <h1>${title}</h1>
      ${content}
    </main>
  </body>
</html>`;
