/*
 * Two tables pin down which of the server's ways to pay stay on offer, which one counts, and
 * whether a chosen instalment plan survives.
 */
import { PaymentMethod } from '../records';
import { paymentOffer } from './paymentOffer';

const { CashOnDelivery: cash, CreditCard: card, Tamara, Tabby } = PaymentMethod;
const inThree = { instalment: 3 };
const inFour = { instalment: 4 };

// Columns: the case, what the server allows, what was chosen, what stays on offer, what counts.
test.each<[string, number[], number | undefined, number[], number]>([
  ['the chosen one', [cash, card, Tabby], Tabby, [cash, card, Tabby], Tabby],
  ['the second while none is chosen', [cash, card, Tabby], undefined, [cash, card, Tabby], card],
  ['the second where the chosen one is gone', [cash, Tabby], card, [cash, Tabby], Tabby],
  ['the only one', [cash], card, [cash], cash],
  ['one that the app knows', [99, cash, Tabby], 99, [cash, Tabby], Tabby],
  ['no instalments without a choice of them', [cash, Tamara, Tabby], Tamara, [cash, Tabby], Tabby],
  ['a bank card where the server names nothing', [], undefined, [card], card],
])('an order is paid with %s', (_what, payments, paymentMethod, paymentMethods, method) => {
  // No instalments are passed, so Tamara drops out even when chosen: cash and Tabby remain, and
  // the second counts.
  expect(paymentOffer(payments, [], { paymentMethod })).toMatchObject({ paymentMethods, method });
});

test.each([
  ['counts', inFour, inFour],
  ['that is no longer offered does not', { instalment: 6 }, undefined],
])('a choice of instalments %s', (_what, installmentOption, instalment) => {
  const chosen = { paymentMethod: Tamara, installmentOption };
  const offer = paymentOffer([cash, Tamara], [inThree, inFour], chosen);
  expect(offer).toMatchObject({ paymentMethods: [cash, Tamara], method: Tamara });
  // Compared by identity: the offer hands back the entry of its own list, matched by number.
  expect(offer.instalment).toBe(instalment);
});
