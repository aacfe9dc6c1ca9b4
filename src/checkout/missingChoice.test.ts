import type { CartDelivery } from '../cart/records';
import { AppConstants } from '../core/AppConstants';
import { DeliveryAddressType } from '../core/store/DeliveryAddressType';
import { missingChoice } from './missingChoice';
import type { OrderChoices } from './orderBody';

const { OdhyaDepartmentId, donationDepartmentId, ThirtyMinutesDepartmentId } = AppConstants;
const BEEF = 1;

const delivery: CartDelivery = {
  shippingMethod: { id: 1 },
  selectedDay: 2,
  selectedTime: { from: '10:00 AM', to: '12:00 PM', available: true },
};
const complete: OrderChoices = {
  cartDelivery: { 5: delivery, 6: { ...delivery, selectedSlaughterDay: 1 } },
  deliveryAddressType: DeliveryAddressType.UserAddress,
  selectedAddress: { id: 9 },
  paymentMethod: 2,
  usePoints: false,
  useWallet: false,
  codes: [],
};
const nothing = { ...complete, cartDelivery: {}, selectedAddress: undefined };
const noMethod = { ...complete, paymentMethod: undefined };
const without = (field: keyof CartDelivery): OrderChoices => ({
  ...complete,
  cartDelivery: { ...complete.cartDelivery, 5: { ...delivery, [field]: undefined } },
});

test.each([
  ['nothing', BEEF, complete, 50, undefined],
  ['the address', BEEF, nothing, 50, 'Please select your delivery address'],
  ['no address of a donation', donationDepartmentId, nothing, 50, undefined],
  ['the payment method', BEEF, noMethod, 50, 'Please select payment method'],
  ['it also while no price is known', BEEF, noMethod, undefined, 'Please select payment method'],
  ['it not where nothing is to be paid', BEEF, noMethod, 0, undefined],
  [
    'the way of delivery',
    BEEF,
    without('shippingMethod'),
    50,
    'Please select delivery date and time',
  ],
  ['the day', BEEF, without('selectedDay'), 50, 'Please select delivery date and time'],
  ['the time', BEEF, without('selectedTime'), 50, 'Please select delivery date and time'],
  ['no time within 30 minutes', ThirtyMinutesDepartmentId, without('selectedTime'), 50, undefined],
  ['the slaughter day', OdhyaDepartmentId, complete, 50, 'Please select slaughter day'],
  [
    'the time before the slaughter day',
    OdhyaDepartmentId,
    without('selectedTime'),
    50,
    'Please select delivery date and time',
  ],
])('an order lacks %s', (_, department, choices, total, message) => {
  const carts = [5, 6].map((id) => ({ id, details: [] }));
  expect(missingChoice({ id: department }, carts, choices, total)).toBe(message);
});
