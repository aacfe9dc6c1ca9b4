/*
 * Pins down which typed texts count as amounts, how they are normalised, and when a phone number
 * is the customer's own.
 */
import { amountProblem, amountTyped, isOwnNumber } from './walletRules';

const zero = 'Charge amount should be over 0';
const format = 'Please enter a number with up to three decimals';

test.each([
  ['50', '50'],
  ['0.5', '0.5'],
  ['.5', '.5'],
  ['1.250', '1.250'],
  ['050', '050'],
  ['12,50', '12.50'],
  ['20.', '20'],
  ['٢٥٫٧٥', '25.75'],
  ['۱۰', '10'],
])('%s is the amount %s', (typed, amount) => {
  expect(amountProblem(typed)).toBeUndefined();
  expect(amountTyped(typed)).toBe(amount);
});

// The zero message comes first: "abc" has no digit from 1 to 9 and gets it, while "0x10" has a 1
// and fails on its format. "1,000" is refused because the comma may separate thousands.
test.each([
  ['', zero],
  ['0', zero],
  ['٠٫٠٠', zero],
  ['-5', zero],
  ['abc', zero],
  ['10.5055', format],
  ['1,000', format],
  ['1e3', format],
  ['0x10', format],
  ['1.2.3', format],
  ['1.2.', format],
  ['5 0', format],
])('%s is no amount', (typed, problem) => {
  expect(amountProblem(typed)).toBe(problem);
});

test.each([
  ['501234567', true],
  ['0501234567', true],
  ['٠٥٠١٢٣٤٥٦٧', true],
  ['+971 50 123 4567', true],
  ['501234568', false],
  ['', false],
])('%s is the own number: %s', (mobile, isOwn) => {
  const customer = { id: 1, country_code: '971' };
  expect(isOwnNumber(mobile, { ...customer, mobile: '501234567' })).toBe(isOwn);
  expect(isOwnNumber(mobile, { ...customer, mobile: '0501234567' })).toBe(isOwn);
  // A customer without a number owns none, not even the empty one.
  expect(isOwnNumber(mobile, customer)).toBe(false);
});
