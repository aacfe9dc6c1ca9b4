/*
 * Saves an address through the real page, with a mocked server answer and a navigation stack that
 * has one page beneath. The results are read from where the app keeps them: the cart's address in
 * the store, the served address in `AppSettings`, and the number of pages left. `save` sets all
 * this up before each check, so the rows differ only in their parameters, the answer and the page
 * beneath.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { AppSettings } from '../core/AppSettings';
import { ApiClient } from '../core/requests/ApiClient';
import type { Routes } from '../core/routing/routes';
import { store } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { UAE } from '../core/UAE';
import { showScreen } from '../showInTest';
import { AddNewAdderess } from './AddNewAdderess';
import { deliverTo } from './servedPlace';

const emirate = { id: 1, name: 'Abu Dhabi' };
const region = { id: 11, name: 'Khalifa City' };
const branch = { id: 1, name: 'Abu Dhabi' };
const home = { id: 5, emirate, region, branch };
/**
 * Values of `isGiftAddress`, named to make the rows readable.
 */
const [OWN, GIFT] = [false, true];
const LIST = 'SavedAddresses';

/** Opens the page as the checkout does, and saves what it shows. Tells how many pages that leads back. */
async function save(
  button: string,
  params: Routes['AddNewAdderess'],
  data: object,
  openedBy = LIST,
) {
  // Address 5 is served at the start of each run, so `served: 5` in a row means that saving has
  // not moved the customer.
  deliverTo(home);
  jest.spyOn(ApiClient, 'post').mockResolvedValue({ status: 200, data: { status: 200, data } });
  const { navigation } = showScreen(AddNewAdderess, { params: { type: 'Checkout', ...params } });
  const { pop, goBack, getState } = navigation;
  // The page searches the stack for 'SavedAddresses' to decide how far to go back, so `openedBy`
  // is put below it.
  const { routes, ...stack } = getState();
  const below = { key: 'below', name: openedBy, params: undefined };
  getState.mockReturnValue({ ...stack, index: 1, routes: [below, ...routes] });
  fireEvent.click(screen.getByRole('button', { name: button }));
  // Saving is asynchronous, and it must end in exactly one call that leaves the page.
  await waitFor(() => expect(pop.mock.calls.length + goBack.mock.calls.length).toBe(1));
  // `goBack` leaves no call on `pop`, and counts as one page.
  return pop.mock.lastCall?.[0] ?? 1;
}

test.each([
  ['gets the order and the customer', OWN, branch, LIST, { order: 6, served: 6, back: 2 }],
  ['of a gift gets the order alone', GIFT, branch, LIST, { order: 6, served: 5, back: 2 }],
  ['of another branch gets neither', OWN, { id: 2 }, LIST, { served: 5, back: 1 }],
  ['leads back to its page', OWN, branch, 'DeliveryDarvo', { order: 6, served: 6, back: 1 }],
])('an address added at checkout %s', async (_what, isGiftAddress, itsBranch, from, expected) => {
  // The store outlives a row, so an address ordered in the row before would otherwise still be
  // found.
  store.dispatch({ type: CartActionTypes.CLEAR_DATA });
  // With a place given, the page doesn't open the map when it starts.
  const place = { country: UAE, emirate, region, branch, point: {} };
  const saved = { ...home, id: 6, branch: itsBranch };
  const back = await save('add address', { isGiftAddress, place }, saved, from);
  expect({
    order: store.getState().cart.selectedAddress?.id,
    served: AppSettings.getSelectedAddress()?.id,
    back,
  }).toEqual(expected);
});

test.each([
  ['to it follows', { ...home, name: 'Old' }, 'Villa 7'],
  ['to another address stays as it is', { id: 6, name: 'Office' }, 'Office'],
])('when an address is changed at checkout, the order %s', async (_what, ordered, name) => {
  // The edited address has the id 5. The first row's order holds that id too, while the second's
  // holds 6 and must keep its name.
  store.dispatch({ type: CartActionTypes.SET_ADDRESS, data: ordered });
  await save('Edit Address', { addressObj: home }, { ...home, name: 'Villa 7' });
  expect(store.getState().cart.selectedAddress?.name).toBe(name);
});
