/*
 * Builds the HTML that a customer sees while paying: the card form, the failed attempt, the
 * success and the refusal. The functions return text, while `purchases.ts` decides which page to
 * send and keeps the state of the purchase. The form and the failed page carry the purchase's
 * token in a hidden field, by which the next post finds it again.
 */
import type { Language } from '../answer';
import { cardFields, payButtons } from '../checkout/cardForm';
import { resultPage, tryAgain } from '../checkout/paymentPages';
import { money } from '../countries';
import { amountRow, page, row } from '../webPage';
import type { Purchase } from './purchases';
import { loginFirst } from './signedIn';
import { wrongAmount } from './wallet';

const texts = {
  recharge: { en: 'Recharge your wallet', ar: 'شحن المحفظة' },
  membership: { en: 'Premium membership', ar: 'العضوية المميزة' },
  amount: { en: 'Amount', ar: 'المبلغ' },
  balance: { en: 'Your balance', ar: 'رصيدك' },
  member: { en: 'You are a premium customer now', ar: 'أنت الآن عميل مميز' },
};

/** Why a page does not open. */
export const refusals = {
  guest: { status: 401, words: loginFirst },
  amount: { status: 422, words: wrongAmount },
  package: {
    status: 422,
    words: { en: 'This package does not exist', ar: 'هذه الباقة غير موجودة' },
  },
};

export const refusalPage = (language: Language, reason: keyof typeof refusals) =>
  page(language, refusals[reason].words[language], '');

/** A form that names its purchase. */
const form = (token: string, address: string, content: string) =>
  `<form method="post" action="${address}">
      <input type="hidden" name="token" value="${token}" />
      ${content}
    </form>`;

/**
 * The line that says what is paid: the package's name for a membership, otherwise "Amount". A
 * price of 129 reads "129.00 AED" in English.
 */
function amountOf(purchase: Purchase) {
  const { amount, vip, language } = purchase;
  return amountRow((vip?.name ?? texts.amount)[language], money(amount, purchase));
}

export function formPage(purchase: Purchase, token: string, address: string) {
  const { vip, language } = purchase;
  const content = amountOf(purchase) + cardFields(language) + payButtons(language);
  const title = vip ? texts.membership : texts.recharge;
  return page(language, title[language], form(token, address, content));
}

/**
 * The button has no name, so pressing it posts the token without an `outcome`. The post route
 * answers that with the card form again.
 */
export function failedPage(purchase: Purchase, token: string, address: string) {
  const { language } = purchase;
  const again = `${amountOf(purchase)}<button>${tryAgain[language]}</button>`;
  return resultPage(language, 'failed', form(token, address, again));
}

export function paidPage(purchase: Purchase) {
  const { customer, vip, language } = purchase;
  // Read while the page is built, so a recharge has to be entered first: 250 and 99.9 show as
  // 349.90.
  const balance = money(Number(customer.balance), purchase);
  // Just a recharge shows the balance and runs the script that tells the app. `tellApp` is defined
  // further down, which works because it is read when a page is built, after the module has
  // loaded.
  return resultPage(
    language,
    'success',
    `${amountOf(purchase)}
    ${vip ? `<p>${texts.member[language]}</p>` : row(texts.balance[language], balance) + tellApp}`,
  );
}

/**
 * A phone's web view takes one argument and no more, and an iPhone's that offers Apple Pay is found only
 * under its other name. In a browser the app is the window around.
 */
const tellApp = `
    <script>
      const app = window.ReactNativeWebView || window.webkit?.messageHandlers?.ReactNativeWebView;
      if (app) app.postMessage('success');
      else window.parent.postMessage('success', '*');
    </script>`;
