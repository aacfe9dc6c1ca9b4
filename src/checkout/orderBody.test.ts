/*
 * Pins down the fields that orderBody, summaryBody and reviewBody make of the same choices. A row
 * names its carts by id and lays its own choices and details over the common ones. The id decides
 * the delivery: 5 goes by date, 6 by day, and 7 has no entry. The expected bodies are put together
 * from shared pieces, and toEqual passes over keys that are undefined, so a field without a value
 * needn't be listed.
 */
import type { Cart, CartDelivery } from '../cart/records';
import { AppConstants } from '../core/AppConstants';
import type { ServerKind } from '../core/requests/server';
import { store } from '../core/store/appStore';
import { DeliveryAddressType } from '../core/store/DeliveryAddressType';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import {
  orderBody,
  reviewBody,
  summaryBody,
  type OrderChoices,
  type OrderDetails,
} from './orderBody';

/**
 * These carts name no department, so an order becomes a gift only through the department in its
 * details. They aren't marked for direct checkout either, which would keep the gift card back.
 */
const cart = (id: number): Cart => ({ id, details: [] });
const slot = { from: '10:00 AM', to: '12:00 PM', available: true };
const byDate: CartDelivery = {
  shippingMethod: { id: 1, name: 'Standard delivery', price: 15 },
  selectedDate: '2027-01-31',
  selectedTime: slot,
};
const byDay: CartDelivery = {
  shippingMethod: { id: 2 },
  selectedDay: 3,
  selectedSlaughterDay: 2,
  selectedTime: slot,
};

/**
 * No payment method is set, so orderBody falls back to cash on delivery, the 1 that the common
 * fields expect.
 */
const choices: OrderChoices = {
  cartDelivery: { 5: byDate, 6: byDay },
  deliveryAddressType: DeliveryAddressType.UserAddress,
  selectedAddress: { id: 9 },
  usePoints: false,
  useWallet: false,
  codes: [],
};
/**
 * Two pictures are there although adding one is switched off: the plain gift shows that they then
 * stay behind, and the gift with a picture that only the first is sent.
 */
const giftCard = {
  recipientName: 'Mariam',
  messageSubject: 'Eid Mubarak',
  message: '',
  yourName: 'Salem',
  video: '',
  enableProfileImg: true,
  addImageToCard: false,
  images: [{ path: 'file:///photos/sunset.jpg' }, { path: 'file:///photos/second.jpg' }],
};
/**
 * The card is handed over in every order, but department 1 is no gift, so nothing of it may turn
 * up in those bodies.
 */
const details: OrderDetails = { department: { id: 1 }, notes: '', giftCard };
const ofGifts = { department: { id: AppConstants.GiftDepartmentId } };
const withPicture = { ...ofGifts, giftCard: { ...giftCard, addImageToCard: true } };

/** What is sent however little is chosen. */
const always = {
  address_id: 9,
  payment_method: 1,
  notes: '',
  use_points: 0,
  use_wallet: 0,
  promocode: [],
  recipientName: '',
};
/**
 * The fields of one shipment stand directly in the body of a single cart, and as an entry of the
 * collection where there are several.
 */
const ofCart5 = {
  cart_id: 5,
  shipping_method_id: 1,
  date: '2027-01-31',
  time_from: '10:00 AM',
  time_to: '12:00 PM',
};
const ofCart6 = {
  cart_id: 6,
  shipping_method_id: 2,
  day: 3,
  slaughter_day: 2,
  time_from: '10:00 AM',
  time_to: '12:00 PM',
};
/**
 * The name comes from the card itself, which is why it stays Mariam in the anonymous case, where
 * no recipient name is given for the delivery.
 */
const gift_sticker = {
  receive_name: 'Mariam',
  title: 'Eid Mubarak',
  description: '',
  owner_name: 'Salem',
  video_link: '',
  show_owner_image: 1,
  receive_details: { address: '', street: '' },
};

// Several rows check what is left out. A new card has id 0, which is falsy, so no card_id is sent.
// After a switch to cash, the card and the instalment option are still among the choices, yet
// neither reaches the body. A pick-up point has to empty address_id, which the common fields would
// otherwise expect as 9. An anonymous gift turns show_owner_image to 0 although the profile
// picture is enabled.
test.each<[string, number[], Partial<OrderChoices>, Partial<OrderDetails>, object]>([
  ['one cart', [5], {}, {}, { ...always, ...ofCart5 }],
  ['several carts', [5, 6], {}, {}, { ...always, collection: [ofCart5, ofCart6] }],
  ['a cart without delivery choices', [7], {}, {}, { ...always, cart_id: 7 }],
  [
    'everything that can be paid with',
    [5],
    {
      usePoints: true,
      useWallet: true,
      codes: ['EID10'],
      driverTip: { id: 0, amount: '15' },
      paymentMethod: 2,
      creditCard: { id: 31 },
    },
    { notes: 'Ring twice' },
    {
      ...always,
      ...ofCart5,
      use_points: 1,
      use_wallet: 1,
      promocode: ['EID10'],
      driver_tips: '15',
      payment_method: 2,
      card_id: 31,
      notes: 'Ring twice',
    },
  ],
  [
    'a new card',
    [5],
    { paymentMethod: 2, creditCard: { id: 0 } },
    {},
    { ...always, ...ofCart5, payment_method: 2 },
  ],
  [
    'cash after a card was chosen',
    [5],
    { paymentMethod: 1, creditCard: { id: 31 }, installmentOption: { instalment: 4 } },
    {},
    { ...always, ...ofCart5 },
  ],
  [
    'the first instalment option for want of a choice',
    [5],
    { paymentMethod: 6 },
    { instalments: [{ instalment: 3, payment_type: 'monthly' }, { instalment: 4 }] },
    {
      ...always,
      ...ofCart5,
      payment_method: 6,
      instalment: 3,
      instalment_payment_type: 'monthly',
    },
  ],
  [
    'a pick-up point',
    [6],
    { deliveryAddressType: DeliveryAddressType.PickupPoint, selectedAddress: { id: 12 } },
    {},
    { ...always, ...ofCart6, address_id: undefined, delivery_point_id: 12 },
  ],
  [
    'a gift',
    [5],
    {},
    { ...ofGifts, recipientName: 'Mariam' },
    { ...always, ...ofCart5, recipientName: 'Mariam', gift_sticker },
  ],
  [
    'an anonymous gift',
    [5],
    {},
    { ...ofGifts, isAnonymous: true },
    { ...always, ...ofCart5, gift_sticker: { ...gift_sticker, show_owner_image: 0 } },
  ],
  [
    'a gift with a picture',
    [5, 6],
    {},
    withPicture,
    {
      ...always,
      collection: [ofCart5, ofCart6],
      gift_sticker,
      picture: { path: 'file:///photos/sunset.jpg', mime: 'image/jpeg', name: 'sunset.jpg' },
    },
  ],
])('orders %s', (_, ids, chosen, detailed, body) => {
  const sent = orderBody(ids.map(cart), { ...choices, ...chosen }, { ...details, ...detailed });
  expect(sent).toEqual(body);
});

// With carts 7 and 6 the methods are [0, 2]: the 0 keeps each method at the same position as its
// cart. For cart 7 alone the list is just [0], so the field is dropped altogether.
test.each<[string, number[], Partial<OrderChoices>, object]>([
  ['one cart', [5], {}, { cart_id: 5, shipping_method_id: 1 }],
  ['several carts', [5, 6], {}, { cart_id: [5, 6], shipping_method_id: [1, 2] }],
  ['no method yet', [7], {}, { cart_id: 7 }],
  ['a method for the last cart only', [7, 6], {}, { cart_id: [7, 6], shipping_method_id: [0, 2] }],
  [
    'a tip, points and a code',
    [7],
    { driverTip: { id: 2, amount: 5 }, usePoints: true, codes: ['EID10'] },
    { cart_id: 7, driver_tips: 5, redeem_points: 1, promocode: ['EID10'] },
  ],
])('asks what an order comes to with %s', (_, ids, chosen, body) => {
  // The row is spread last, so its own points or codes replace these defaults.
  expect(summaryBody(ids.map(cart), { ...choices, ...chosen })).toEqual({
    redeem_points: 0,
    use_balance: 0,
    promocode: [],
    ...body,
  });
});

// A single cart sends the first code as plain text, or undefined if there is none. Two carts send
// the list, even with one code in it.
test('a cart that was settled by itself names its code alone', () => {
  const withCode = { ...choices, codes: ['EID10'] };
  expect(reviewBody([cart(7)], withCode).promocode).toBe('EID10');
  expect(reviewBody([cart(7), cart(6)], withCode).promocode).toEqual(['EID10']);
  expect(reviewBody([cart(7)], choices).promocode).toBeUndefined();
});

/**
 * An address carries its emirate under emirate, a pick-up point under emirate_id, and there too it
 * is an object. Both have to end as the bare id.
 */
const inDubai = { selectedAddress: { id: 9, emirate: { id: 2, name: 'Dubai' } } };
const pickUp = {
  deliveryAddressType: DeliveryAddressType.PickupPoint,
  selectedAddress: { id: 9, emirate_id: { id: 3 } },
};
test.each<[string, ServerKind, Partial<OrderChoices>, number | undefined]>([
  ['of an address', 'meat', inDubai, 2],
  ['of a pick-up point', 'meat', pickUp, 3],
  ['unknown to the market', 'market', inDubai, undefined],
])('asks for the price of carts settled one by one with the emirate %s', (_, kind, chosen, id) => {
  // The server has to be set before the body is built, since reviewBody asks for its kind when
  // called. The store is shared and keeps the change, so each row sets its own.
  store.dispatch({ type: SessionActionTypes.CHANGE_SERVER, data: { country: 0, kind } });
  expect(reviewBody([cart(7)], { ...choices, ...chosen }).emirate_id).toBe(id);
});
