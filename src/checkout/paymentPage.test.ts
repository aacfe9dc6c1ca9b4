/*
 * Checks the address at which an order or an ad is paid, and how the page that ends the payment of
 * an order is recognised. Both are worked out from the server's address.
 */
import { isPaymentReturn, paymentAddress } from './paymentPage';

const SERVER = 'https://kalvora.test/uae/api/';

// A missing card leaves card_id empty instead of dropping it, and tokenise is 0 unless the card is
// to be saved. An ad keeps the api part that an order loses.
test.each([
  [{ orderId: 42, cardId: 7, saveCard: true }, 'payment?order_id=42&card_id=7&tokenise=1'],
  [{ orderId: 42, saveCard: true }, 'payment?order_id=42&card_id=&tokenise=1'],
  [{ orderId: 42 }, 'payment?order_id=42&card_id=&tokenise=0'],
  [{ addId: 9 }, 'api/ads/payment?ad_id=9&card_id=&tokenise=0'],
])('%j is paid at %s', (payment, page) => {
  expect(paymentAddress(SERVER, payment)).toBe(`https://kalvora.test/uae/${page}`);
});

// Here api/ occurs twice, and the first one has to survive.
test('nothing but the end of the server’s address is cut off', () => {
  const address = paymentAddress('https://kalvora.test/api/uae/api/', { orderId: 42 });
  expect(address).toMatch(/^https:\/\/kalvora\.test\/api\/uae\/payment\?/);
});

// The number must match as a whole, so neither 421 nor 4 passes for 42. Only the path counts, not
// a query or a fragment that contains the same text. Scheme and host must be the server's; what
// stands before an @ is no host. Text that is no address gives false instead of throwing.
test.each([
  ['https://kalvora.test/uae/payment/return/42', true],
  ['https://kalvora.test/payment/return/42/?lang=ar#end', true],
  ['https://kalvora.test/uae/payment/return/421', false],
  ['https://kalvora.test/uae/payment/return/4', false],
  ['https://kalvora.test/uae/payment?next=/payment/return/42', false],
  ['https://kalvora.test/#/payment/return/42', false],
  ['https://bank.test/payment/return/42', false],
  ['https://kalvora.test@bank.test/payment/return/42', false],
  ['http://kalvora.test/uae/payment/return/42', false],
  ['about:blank', false],
  ['', false],
])('%s says how order 42 was paid: %s', (address, isReturn) => {
  expect(isPaymentReturn(SERVER, 42, address)).toBe(isReturn);
});

// The address ends in the word that a missing order id becomes as text, so a plain comparison
// would match it.
test('an ad has no such page', () => {
  const address = 'https://kalvora.test/payment/return/undefined';
  expect(isPaymentReturn(SERVER, undefined, address)).toBe(false);
});
