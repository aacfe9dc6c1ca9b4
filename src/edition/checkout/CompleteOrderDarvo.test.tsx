/*
 * Checks to which page the order button leads, depending on the customer, the tab and the carts in
 * it. Each case renders the bar, fills the store with carts, presses the button and compares the
 * navigation, parameters included.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { Cart } from '../../cart/records';
import { originKey } from '../../core/requests/server';
import { store } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import { SessionActionTypes } from '../../core/store/SessionActionTypes';
import { show } from '../../showInTest';
import { CompleteOrderDarvo } from './CompleteOrderDarvo';

/**
 * The verified customer has no name and the unverified one has, so the cases show that the
 * confirmed number decides and not the name.
 */
const verified = { id: 5, is_verified: true };
const unverified = { id: 5, first_name: 'Salem', is_verified: false };
const [ALL, CLINICS, GOODS, GIFTS] = [0, 2, 4, 6];
/**
 * The last argument marks a cart that goes straight to the review, with no delivery.
 */
const cart = (id: number, department: number, checkout_directly = false): Cart => ({
  id,
  department: { id: department },
  details: [],
  subtotal: 80,
  checkout_directly,
});
const feed = cart(1, GOODS);
const gift = cart(2, GIFTS);
const visit = cart(3, CLINICS);
const card = cart(4, GIFTS, true);
const course = cart(5, CLINICS, true);

// The last case mixes both kinds: the card alone would lead to the review, but the feed beside it
// makes the order one to deliver.
test.each([
  ['goods and gifts, for which no name is needed', verified, ALL, [feed, gift], 'DeliveryDarvo'],
  ['a number to confirm, whatever comes', unverified, GIFTS, [card], 'ConfirmPhoneNumber'],
  ['a clinic', verified, CLINICS, [visit], 'DeliveryClinic'],
  ['only what is not delivered', verified, GIFTS, [card], 'ReviewAndPayDarvo'],
  ['the same of a clinic', verified, CLINICS, [course], 'ReviewAndPayDarvo'],
  ['something to deliver behind it', verified, ALL, [card, feed], 'DeliveryDarvo'],
])('%s', async (_what, customer, department, shown, page) => {
  store.dispatch({
    type: SessionActionTypes.CHANGE_SERVER,
    data: { country: 0, kind: 'market' },
  });
  const bar = <CompleteOrderDarvo tab={{ id: department }} total={80} isChanging={false} />;
  const { navigation } = show(bar, { customer });
  // Clinics are ordered on a tab of their own.
  const data = department === ALL ? [...shown, visit] : shown;
  // The carts arrive after the bar is rendered, so the button has to read them from the store when
  // it is pressed. In the tab of all, the added visit must not turn up in the parameters.
  store.dispatch({ type: CartActionTypes.CART_DATA, data, owner: originKey() });
  fireEvent.click(screen.getByRole('button', { name: 'Complete the order' }));
  // Comparing the whole list of calls also rules out a second navigation.
  await waitFor(() =>
    expect(navigation.navigate.mock.calls).toEqual([
      [
        page,
        {
          seletctedDepartmentcartItems: shown,
          department: { id: department },
          profileData: customer,
        },
      ],
    ]),
  );
});
