/*
 * Builds the delivery part of an order from two fixed choices, one by date and one by numbered
 * day. The first table compares all the fields, the second only the day of a collection. The kind
 * of server is read from the shared store, so each test sets it before building.
 */
import type { Cart, CartDelivery } from '../../cart/records';
import { AppConstants } from '../../core/AppConstants';
import type { ServerKind } from '../../core/requests/server';
import { store } from '../../core/store/appStore';
import { SessionActionTypes } from '../../core/store/SessionActionTypes';
import { shipmentFields } from './shipmentFields';

const cart = (id: number): Cart => ({ id, details: [] });
const byDate: CartDelivery = {
  shippingMethod: { id: 1 },
  selectedDate: '2027-01-31',
  selectedTime: { from: '9:00 AM', to: '12:00 PM', available: true },
};
/**
 * Stored for cart 6, as the one by date is for cart 5; cart 7 has no choice.
 */
const byDay: CartDelivery = {
  shippingMethod: { id: 2 },
  selectedDay: 3,
  selectedTime: { from: '8:00 PM', to: '12:00 AM', available: true },
};
/**
 * 12:00 PM stays 12:00, while 12:00 AM has to become 00:00.
 */
const morning = { shipping_method_id: 1, time_from: '9:00', time_to: '12:00' };
const evening = { shipping_method_id: 2, time_from: '20:00', time_to: '00:00' };

const serveFrom = (kind: ServerKind) =>
  store.dispatch({ type: SessionActionTypes.CHANGE_SERVER, data: { country: 0, kind } });
const goods = { id: 4 };
const clinics = { id: AppConstants.DarvoClinicDepartmentId };

test.each([
  ['a date', goods, [5], { cart_id: 5, ...morning, date: '2027-01-31' }],
  ['a numbered day, as a date', goods, [6], { cart_id: 6, ...evening, date: 3 }],
  ['a visit on a numbered day', clinics, [6], { cart_id: 6, ...evening, day: 3 }],
  ['a visit on a date, as a day', clinics, [5], { cart_id: 5, ...morning, day: '2027-01-31' }],
  ['nothing to deliver', goods, [7], { cart_id: 7 }],
  [
    'several carts, with the day of the first',
    goods,
    [5, 6],
    {
      collection: [
        { cart_id: 5, ...morning, date: '2027-01-31' },
        { cart_id: 6, ...evening, date: 3 },
      ],
      day: '2027-01-31',
    },
  ],
])('%s', (_, department, ids, fields) => {
  // The market adds a day to a collection even when the first cart has a date. Undefined fields,
  // as for cart 7, count as absent in toEqual.
  serveFrom('market');
  expect(shipmentFields(ids.map(cart), { 5: byDate, 6: byDay }, department)).toEqual(fields);
});

// Here a collection has a day only if its first cart has a numbered one, so the order of the ids
// decides.
test.each([
  ['a date', [5, 6], undefined],
  ['a numbered day', [6, 5], 3],
])('several carts of the meat section whose first comes on %s', (_, ids, day) => {
  serveFrom('meat');
  expect(shipmentFields(ids.map(cart), { 5: byDate, 6: byDay }, goods).day).toBe(day);
});
