/*
 * Presses the order button for various tabs, customers and OTP settings, and checks which page
 * follows and what it is given. The road in a table row is the popup choice, if there is one, and
 * then the page. `open` renders the bar and then fills the store, so a case depends on the
 * customer, the tab and those carts together. The last test covers the opposite outcome, where a
 * press must lead nowhere.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { UserRecord } from '../auth/records';
import { AppSettings } from '../core/AppSettings';
import { originKey } from '../core/requests/server';
import { store } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { show } from '../showInTest';
import { CompleteOrder } from './CompleteOrder';
import type { Cart } from './records';

const verified = { id: 5, first_name: 'Salem', is_verified: true };
const unverified = { id: 5, first_name: 'Salem', is_verified: false };
/**
 * A first name of a single space has to count as missing, so a plain check for an empty string
 * would not do.
 */
const nameless = { id: 5, first_name: ' ', is_verified: true };
const [ALL, SACRIFICES, GIFTS] = [0, 2, 168];

function open(department: number, customer: UserRecord, data: Cart[]) {
  const bar = <CompleteOrder tab={{ id: department }} total={80} isChanging={false} />;
  const { navigation } = show(bar, { customer });
  // `currentCarts` gives an empty list unless the owner equals the origin in force, and then there
  // would be nothing to order.
  store.dispatch({ type: CartActionTypes.CART_DATA, data, owner: originKey() });
  return navigation;
}

test.each([
  ['all clear', verified, ALL, true, 'Checkout'],
  ['a gift', verified, GIFTS, true, 'Gift'],
  ['a gift of somebody unknown', nameless, GIFTS, true, 'MissingUsername'],
  ['a number to confirm', unverified, GIFTS, true, 'ConfirmPhoneNumber'],
  ['a number that needs no confirmation', unverified, ALL, false, 'Checkout'],
  ['a name that is missing all the same', nameless, ALL, false, 'MissingUsername'],
  ['a sacrifice to an address', verified, SACRIFICES, true, 'Address > Checkout'],
  [
    'a sacrifice, which always needs the number',
    unverified,
    SACRIFICES,
    false,
    'Address > ConfirmPhoneNumber',
  ],
  ['a sacrifice to pick up', unverified, SACRIFICES, true, 'Delivery Points > PickupPoints'],
])('%s', async (_what, customer, department, allowOTP, road) => {
  // The tab of all has id 0, which is no department, so its cart gets 10, which shares that tab.
  // With 2 or 168 the cart belongs to the tab itself.
  const carts = [{ id: 1, department: { id: department || 10 }, details: [], subtotal: 80 }];
  // Set before the press, because `goOn` reads it only on its way to the next page.
  AppSettings.setAllowOTP(allowOTP);

  const { navigate } = open(department, customer, carts);
  fireEvent.click(screen.getByRole('button', { name: 'Complete the order' }));
  // Read from the end: 'Address > Checkout' gives the page 'Checkout' and the choice 'Address',
  // while 'Gift' alone leaves the choice undefined and no popup is answered.
  const [page, choice] = road.split(' > ').reverse();
  if (choice) fireEvent.click(await screen.findByRole('button', { name: choice }));

  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  expect(navigate).toHaveBeenCalledWith(page, {
    seletctedDepartmentcartItems: carts,
    department: { id: department },
    profileData: customer,
  });
});

test('there is no order of carts that were emptied before it could begin', async () => {
  const { navigate } = open(ALL!, verified, []);
  const complete = screen.getByRole('button', { name: 'Complete the order' });
  fireEvent.click(complete);
  // Without this wait the check below could pass merely because the press was still being handled.
  await waitFor(() => expect(complete.getAttribute('aria-busy')).not.toBe('true'));
  expect(navigate).not.toHaveBeenCalled();
});
