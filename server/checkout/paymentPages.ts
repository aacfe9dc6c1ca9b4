import { PaymentMethod } from '../../src/checkout/records';
import { escapeHtml } from '../../src/core/webPages';
import type { Bilingual } from '../answer';
import { countries } from '../countries';
import type { SampleOrder } from '../orders/order';
import { amountRow, page, row } from '../webPage';
import { cardFields, payButtons } from './cardForm';
import type { SampleCard } from './savedCards';

const texts = {
  payment: { en: 'Payment', ar: 'الدفع' },
  order: { en: 'Order', ar: 'الطلب' },
  card: { en: 'Your card', ar: 'بطاقتك' },
};

export const tryAgain = { en: 'Try again', ar: 'حاول مرة أخرى' };

export const results = {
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
      ${payButtons(language)}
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
    ${wayBack ? `<a href="${escapeHtml(wayBack)}">${tryAgain[language]}</a>` : ''}`,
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
  const name = `${texts.order[language]} <bdi dir="ltr">#${id}</bdi>`;
  return amountRow(name, sums.due, countries[country].currency[language]);
}
