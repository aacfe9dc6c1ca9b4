/*
 * Checks which missing choice is named first, and when a gift card goes with an order. The cases
 * start from one complete set of choices for carts 5 and 6 and take something away, so that the
 * row in the answer shows which check spoke up. They compare the English texts themselves and so
 * rely on strings handing them back unchanged.
 */
import type { CartDelivery } from '../cart/records';
import { AppConstants } from '../core/AppConstants';
import { DeliveryAddressType } from '../core/store/DeliveryAddressType';
import { hasGift, missingChoice } from './missingChoice';
import type { OrderChoices } from './orderBody';

const { OdhyaDepartmentId, donationDepartmentId, ThirtyMinutesDepartmentId, GiftDepartmentId } =
  AppConstants;
/**
 * Has to be the id of a department without a special kind, so that both a place and a delivery are
 * asked for.
 */
const BEEF = 1;

const delivery: CartDelivery = {
  shippingMethod: { id: 1 },
  selectedDay: 2,
  selectedTime: { from: '10:00 AM', to: '12:00 PM', available: true },
};
/**
 * Only cart 6 has a slaughter day. Other departments don't ask for one, but a sacrifice with these
 * choices has to name cart 5.
 */
const complete: OrderChoices = {
  cartDelivery: { 5: delivery, 6: { ...delivery, selectedSlaughterDay: 1 } },
  deliveryAddressType: DeliveryAddressType.UserAddress,
  selectedAddress: { id: 9 },
  paymentMethod: 2,
  usePoints: false,
  useWallet: false,
  codes: [],
};
/**
 * The payment method stays, so a donation is complete with this, while other goods lack the
 * address before their delivery is looked at.
 */
const nothing = { ...complete, cartDelivery: {}, selectedAddress: undefined };
const noMethod = { ...complete, paymentMethod: undefined };
/**
 * Only cart 5 loses the field. Cart 6 stays scheduled, so the answer has to be about row 5.
 */
const without = (field: keyof CartDelivery): OrderChoices => ({
  ...complete,
  cartDelivery: { ...complete.cartDelivery, 5: { ...delivery, [field]: undefined } },
});

/**
 * Cart 6 has no entry at all here, which must count like an entry with nothing chosen.
 */
const onlyFirst = { ...complete, cartDelivery: { 5: delivery } };

/**
 * A total left out becomes NaN, and NaN <= 0 is false, so a payment method is still asked for. A
 * total of 0 lets it be absent.
 */
const missingFrom = (department: number, choices: OrderChoices, total?: number) =>
  missingChoice(
    { id: department },
    [5, 6].map((id) => ({ id, details: [] })),
    choices,
    total,
  );

test.each([
  ['with every choice', BEEF, complete, 50],
  ['without an address for a donation', donationDepartmentId, nothing, 50],
  ['without a payment method where nothing is to be paid', BEEF, noMethod, 0],
  ['without a time within 30 minutes', ThirtyMinutesDepartmentId, without('selectedTime'), 50],
])('an order is complete %s', (_, department, choices, total) => {
  expect(missingFrom(department, choices, total)).toBeUndefined();
});

const toAddress = { row: 'address', text: 'Please select your delivery address' };
const toPay = { row: 'payment', text: 'Please select payment method' };
const toDeliver = { row: 'delivery 5', text: 'Please select delivery date and time' };
const toSlaughter = { row: 'slaughter 5', text: 'Please select slaughter day' };

// The rows also fix the order of the checks. In the last one cart 5 lacks both its time and its
// slaughter day, and the time is named because all carts are checked for their schedule first.
test.each([
  ['the address', BEEF, nothing, 50, toAddress],
  ['the payment method', BEEF, noMethod, 50, toPay],
  ['it also while no price is known', BEEF, noMethod, undefined, toPay],
  ['the way of delivery', BEEF, without('shippingMethod'), 50, toDeliver],
  ['the day', BEEF, without('selectedDay'), 50, toDeliver],
  ['the time', BEEF, without('selectedTime'), 50, toDeliver],
  ['the delivery of another cart', BEEF, onlyFirst, 50, { ...toDeliver, row: 'delivery 6' }],
  ['the slaughter day', OdhyaDepartmentId, complete, 50, toSlaughter],
  ['the time before that day', OdhyaDepartmentId, without('selectedTime'), 50, toDeliver],
])('an order lacks %s', (_, department, choices, total, missing) => {
  expect(missingFrom(department, choices, total)).toEqual(missing);
});

const cart = (department: number, checkout_directly = false) => ({
  id: 5,
  details: [],
  department: { id: department },
  checkout_directly,
});

// One gift is enough, be it the department of the order or that of a cart: the second row passes 0
// and finds it in the second cart. In the last row the kind fits, but the only cart is checked out
// directly, so no card goes along.
test.each([
  ['goes with a gift', GiftDepartmentId, [cart(GiftDepartmentId)], true],
  ['goes with a gift among other goods', 0, [cart(BEEF), cart(GiftDepartmentId)], true],
  ['goes with no other goods', 0, [cart(BEEF)], false],
  [
    'goes with no gift that is not delivered',
    GiftDepartmentId,
    [cart(GiftDepartmentId, true)],
    false,
  ],
])('a gift card %s', (_what, department, carts, isSent) => {
  expect(hasGift({ id: department }, carts)).toBe(isSent);
});
