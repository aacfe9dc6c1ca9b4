import type { CartState } from '../../core/store/cartReducer';
import { PaymentMethod, type InstalmentOption } from '../records';

const { CreditCard, Tamara } = PaymentMethod;
const known: number[] = Object.values(PaymentMethod);

/** The ways to pay an order that the server allows, and the one that counts. */
export function paymentOffer(
  payments: readonly number[],
  instalments: InstalmentOption[],
  chosen: Pick<CartState, 'paymentMethod' | 'installmentOption'>,
) {
  const allowed = payments.filter(
    (id) => known.includes(id) && (id !== Tamara || instalments.length > 0),
  );
  const paymentMethods = allowed.length ? allowed : [CreditCard];
  const [first, second = first] = paymentMethods;
  return {
    paymentMethods,
    method: paymentMethods.find((id) => id === chosen.paymentMethod) ?? second,
    instalments,
    /** The chosen one, if it is still offered. */
    instalment: instalments.find(
      (option) => option.instalment === chosen.installmentOption?.instalment,
    ),
  };
}
