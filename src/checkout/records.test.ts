/*
 * Reads raw answers and unpacks their codes: a code for the whole goes before those by cart, and
 * one sent without exists counts as holding.
 */
import { CheckoutSummary, codesOf } from './records';

test.each([
  ['one cart', { promocode: { exists: '0' } }, [{ exists: false }]],
  ['all carts at once', { promocode: { exists: 1 }, carts: [{}, {}] }, [{ exists: true }]],
  [
    'each cart',
    { carts: [{}, { promocode: { code: 'GRILL15' } }] },
    [undefined, { exists: true, code: 'GRILL15' }],
  ],
])('the summary tells of a code for %s', (_, sent, codes) => {
  expect(codesOf(CheckoutSummary({ total: 80, ...sent }))).toEqual(codes);
});
