import { PaymentMethod } from '../../src/checkout/records';
import { escapeHtml } from '../../src/core/webPages';
import type { Bilingual, Language } from '../answer';
import { money } from '../countries';
import type { SampleOrder } from '../orders/order';
import { paymentNames } from '../paymentMethods';
import { amountRow, page, row } from '../webPage';
import { cardFields, payButtons } from './cardForm';
import type { SampleCard } from './savedCards';

const texts = {
  payment: { en: 'Payment', ar: 'الدفع' },
  order: { en: 'Order', ar: 'الطلب' },
  card: { en: 'Your card', ar: 'بطاقتك' },
};

export const tryAgain = { en: 'Try again', ar: 'حاول مرة أخرى' };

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

/** Tells what came of a payment, and below it the rest. */
export function resultPage(language: Language, result: keyof typeof results, content: string) {
  const { sign, title } = results[result];
  return page(
    language,
    title[language],
    `<div class="sign ${result}" aria-hidden="true">${sign}</div>
    ${content}`,
  );
}

/** Where an order is paid, with a card that is saved or typed here, or by instalments. */
export function paymentPage(order: SampleOrder, card?: SampleCard) {
  const { language } = order;
  return page(
    language,
    texts.payment[language],
    `<form method="post">
      ${amountOf(order)}
      ${meansOf(order, card)}
      ${payButtons(language)}
    </form>`,
  );
}

function meansOf({ language, payment }: SampleOrder, card?: SampleCard) {
  if (payment.method !== PaymentMethod.CreditCard) {
    const name = paymentNames[payment.method]!;
    return row(name[language], instalments(payment.instalments)[language]);
  }
  if (!card) return cardFields(language);
  return row(texts.card[language], `<bdi dir="ltr">${escapeHtml(card.card)}</bdi>`);
}

/** The app reads the element "status"; people read the rest. */
export function orderResultPage(
  order: SampleOrder,
  result: keyof typeof results,
  wayBack?: string,
) {
  const { language } = order;
  return resultPage(
    language,
    result,
    `${amountOf(order)}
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

function amountOf(order: SampleOrder) {
  const name = `${texts.order[order.language]} <bdi dir="ltr">#${order.id}</bdi>`;
  return amountRow(name, money(order.sums.due, order));
}
