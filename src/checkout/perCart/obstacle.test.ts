/*
 * Checks which obstacle, if any, obstacleTo reports for an order. A complete order serves as the
 * base, and each case overrides only what it is about, through the obstacle helper. The first
 * table holds orders that nothing keeps back, the second pairs each obstacle with an order that
 * meets it. Some cases have several things wrong and so fix which one is told first.
 */
import type { Cart, CartDelivery } from '../../cart/records';
import { AppConstants } from '../../core/AppConstants';
import { DeliveryAddressType } from '../../core/store/DeliveryAddressType';
import type { OrderChoices } from '../orderBody';
import { PaymentMethod, type CheckoutSummary } from '../records';
import { obstacleTo, type Obstacle } from './obstacle';

const delivery: CartDelivery = {
  shippingMethod: { id: 1 },
  selectedDay: 2,
  selectedTime: { from: '10:00 AM', to: '12:00 PM', available: true },
};
/**
 * Clears the weekday as it sets a date, so that the choice names just one day.
 */
const past = { ...delivery, selectedDay: undefined, selectedDate: '2026-12-31' };
/**
 * The keys 5 and 6 are the ids the helper gives to the first two carts; a third cart in a case
 * would have no delivery.
 */
const complete: OrderChoices = {
  cartDelivery: { 5: delivery, 6: delivery },
  deliveryAddressType: DeliveryAddressType.UserAddress,
  selectedAddress: { id: 9 },
  paymentMethod: PaymentMethod.CreditCard,
  usePoints: false,
  useWallet: false,
  codes: [],
};
/**
 * The explicit undefined matters: spread over the complete order it removes the address, where
 * leaving the key out would keep it.
 */
const nowhere = { selectedAddress: undefined, cartDelivery: {} };
const tamara = { paymentMethod: PaymentMethod.Tamara };

const prices: CheckoutSummary = { total: 50, carts: [] };
/**
 * Makes one cart summary for each argument, in order. told(false, undefined) gives a first cart
 * that refuses the code and a second of which nothing is said.
 */
const told = (...codes: (boolean | undefined)[]) => ({
  ...prices,
  carts: codes.map((exists) => ({
    cards: [],
    promocode: exists === undefined ? undefined : { exists },
  })),
});

interface Case {
  chosen?: Partial<OrderChoices>;
  carts?: Partial<Cart>[];
  department?: number;
  prices?: CheckoutSummary;
  isBanned?: boolean;
}
/**
 * A case without carts gets two plain ones. The prices are read from the rest object because
 * destructuring them by name would hide the default of the same name.
 */
const obstacle = ({ chosen, carts = [{}, {}], department = 1, isBanned, ...asked }: Case) =>
  obstacleTo(
    { ...complete, ...chosen },
    carts.map((cart, index) => ({ id: 5 + index, details: [], ...cart })),
    { id: department },
    asked.prices ?? prices,
    isBanned,
  );

const { donationDepartmentId, ThirtyMinutesDepartmentId } = AppConstants;
const code = { codes: ['EID10'] };
const over = { exists: false };
const voucher = { checkout_directly: true };

// One cart that takes the code is enough, and silence from the server about a code does not hold
// the order back. Vouchers go without address and time only when every cart is one.
test.each<[string, Case]>([
  ['with every choice', {}],
  [
    'without an address and a time for a donation',
    { chosen: nowhere, department: donationDepartmentId },
  ],
  [
    'without a time within 30 minutes',
    { chosen: { cartDelivery: {} }, department: ThirtyMinutesDepartmentId },
  ],
  ['of vouchers alone', { chosen: nowhere, carts: [voucher, voucher] }],
  ['whose code one of the carts takes', { chosen: code, prices: told(false, true) }],
  ['of whose code the server tells nothing', { chosen: code, prices: told(undefined, undefined) }],
  ['with instalments', { chosen: { ...tamara, installmentOption: { instalment: 4 } } }],
])('nothing is in the way of an order %s', (_what, order) => {
  expect(obstacle(order)).toBeUndefined();
});

// Overrides replace whole fields, so cartDelivery with key 5 alone leaves cart 6 without a
// delivery. The nowhere cases lack address and delivery alike, and the address is told first; it
// also comes before a ban.
test.each<[string, Obstacle, Case]>([
  ['an address that was deleted', 'address', { chosen: nowhere }],
  ['one that only a part needs', 'address', { chosen: nowhere, carts: [voucher, {}] }],
  ['the delivery of one cart', 'delivery', { chosen: { cartDelivery: { 5: delivery } } }],
  ['a code that no cart takes now', 'code', { chosen: code, prices: told(false, undefined) }],
  ['one for all that is over', 'code', { chosen: code, prices: { ...prices, promocode: over } }],
  ['a time that is past', 'time', { chosen: { cartDelivery: { 5: delivery, 6: past } } }],
  ['a ban', 'ban', { isBanned: true }],
  ['a ban, after what can be mended', 'address', { chosen: nowhere, isBanned: true }],
  ['the number of instalments', 'instalment', { chosen: tamara }],
])('what keeps an order from being placed: %s', (_what, expected, order) => {
  expect(obstacle(order)).toBe(expected);
});
