/*
 * Names the payment methods in both languages and decides which of them an amount can use.
 * paymentSettings asks paymentMethods once and builds both the list of methods and the instalment
 * labels from that answer.
 */
import { PaymentMethod } from '../src/checkout/records';
import type { Bilingual } from './answer';

export const paymentNames: Record<number, Bilingual> = {
  [PaymentMethod.CashOnDelivery]: { en: 'Cash on delivery', ar: 'الدفع عند الاستلام' },
  [PaymentMethod.CreditCard]: { en: 'Bank card', ar: 'بطاقة بنكية' },
  [PaymentMethod.Tamara]: { en: 'Tamara', ar: 'تمارا' },
  [PaymentMethod.Tabby]: { en: 'Tabby', ar: 'تابي' },
};

/** Which services split an amount into instalments. */
export const paymentMethods = (amount: number) => ({
  tabby: amount >= 100 && amount <= 5000,
  tamara: amount >= 500,
});

/** How an amount can be paid, as the checkout is told. */
export function paymentSettings(amount: number) {
  // 99 gets neither service, 300 only Tabby, 500 to 5000 both, and 5001 only Tamara. Cash and card
  // stay whatever the amount.
  const { tabby, tamara } = paymentMethods(amount);
  return {
    payments: [
      PaymentMethod.CashOnDelivery,
      PaymentMethod.CreditCard,
      ...(tamara ? [PaymentMethod.Tamara] : []),
      ...(tabby ? [PaymentMethod.Tabby] : []),
    ] as number[],
    instalment: tamara ? { available_payment_labels: [3, 4].map(instalments) } : undefined,
  };
}

/**
 * Initialised after paymentSettings is declared, which works because it is read only when that
 * function runs.
 */
const instalments = (count: number) => ({
  instalment: count,
  payment_type: 'instalments',
  description_en: `Pay in ${count} instalments`,
  description_ar: `ادفع على ${count} دفعات`,
});
