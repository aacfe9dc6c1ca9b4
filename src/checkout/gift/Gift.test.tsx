/*
 * Runs the gift screen against the real store with the HTTP calls mocked. The tests fill in the
 * form as a customer would, then look at three things: what was posted, where the navigation led
 * and which address the store holds. They cover the reuse of a saved address, fields left empty, a
 * refusal by the server and a customer who leaves early.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { showMessage } from 'react-native-flash-message';

import { ApiClient } from '../../core/requests/ApiClient';
import { store } from '../../core/store/appStore';
import { showScreen } from '../../showInTest';
import { Gift } from './Gift';

jest.mock('react-native-flash-message');

const params = { seletctedDepartmentcartItems: [], department: { id: 168 } };
const emirates = [{ id: 2, name: 'Dubai', branches: [{ id: 7, name: 'Al Quoz' }] }];
const post = jest.spyOn(ApiClient, 'post');
let navigation: ReturnType<typeof showScreen>['navigation'];

// The store outlives each test, so the gift card's data is cleared before the screen is rendered.
beforeEach(() => {
  jest.clearAllMocks();
  jest
    .spyOn(ApiClient, 'get')
    .mockResolvedValue({ status: 200, data: { status: 200, data: emirates } });
  // Each saved address gets the next number, 50 and then 51, which shows whether an address was
  // reused or saved anew.
  let id = 50;
  post.mockImplementation(async () => ({ status: 201, data: { status: 200, data: { id: id++ } } }));
  store.dispatch({ type: 'CLEAR_GIFT_CARD_DATA' });
  ({ navigation } = showScreen(Gift, { params }));
});

const type = (field: RegExp, value: string) =>
  fireEvent.change(screen.getByPlaceholderText(field), { target: { value } });
const flip = (name: string) => fireEvent.click(screen.getByRole('switch', { name }));
const next = () => fireEvent.click(screen.getByRole('button', { name: 'Next' }));
const lastCheckout = () => navigation.navigate.mock.lastCall;
/**
 * Waits for the count and for the button to be idle again, since a press while it is busy would be
 * ignored.
 */
const checkouts = (count: number) =>
  waitFor(() => {
    expect(navigation.navigate).toHaveBeenCalledTimes(count);
    expect(screen.getByRole('button', { name: 'Next' }).getAttribute('aria-busy')).toBe('false');
  });

/**
 * The contact fields exist once the switch is on, and the branches once an emirate is picked, so
 * the order is fixed.
 */
async function fillIn() {
  type(/^Recipient's name/, ' Mariam ');
  flip('Selecting data from the recipient');
  type(/contact number/, '0501234567');
  fireEvent.click(await screen.findByRole('radio', { name: 'Dubai' }));
  fireEvent.click(screen.getByRole('radio', { name: 'Al Quoz' }));
}

test('the recipient gets one address, until something of it changes', async () => {
  ApiClient.setBranchId(1);
  flip('Send anonymously');
  await fillIn();
  next();
  // Pressed again while the first press is still saving: one post and one checkout are expected
  // for both.
  next();
  await checkouts(1);
  // The name has lost its spaces and the number its leading 0, and the anonymous switch has become
  // `show_sender_name: 0`.
  expect(post.mock.calls).toEqual([
    [
      'user/address/add',
      {
        receiver_name: 'Mariam',
        country_code: '971',
        mobile: '501234567',
        emirate_id: 2,
        show_sender_name: 0,
        is_gift: true,
      },
      { headers: { 'branch-id': '7' } },
    ],
  ]);
  // Branch 7 went out in the header of that one request; the client's own branch is still 1.
  expect(ApiClient.getBranchId()).toBe(1);
  const gift = { addressRecipientName: 'Mariam', isAnonymous: true };
  const first = expect.objectContaining({ id: 50 });
  expect(lastCheckout()).toEqual(['Checkout', { ...params, ...gift, selectedGiftAddress: first }]);
  expect(store.getState().cart.selectedAddress).toEqual(first);

  // Nothing was changed, so address 50 is used again without another post.
  next();
  await checkouts(2);
  expect(post).toHaveBeenCalledTimes(1);
  expect(lastCheckout()![1].selectedGiftAddress.id).toBe(50);

  type(/contact number/, '0507654321');
  next();
  await checkouts(3);
  expect(lastCheckout()![1].selectedGiftAddress.id).toBe(51);

  // With the switch off, the gift goes on without an address, and the one in the store is cleared
  // too.
  flip('Selecting data from the recipient');
  next();
  await checkouts(4);
  expect(lastCheckout()![1].selectedGiftAddress).toBeUndefined();
  expect(store.getState().cart.selectedAddress).toBeUndefined();
});

test('what is missing or refused keeps the customer on the page', async () => {
  const told = (message: string) =>
    waitFor(() => expect(showMessage).toHaveBeenLastCalledWith({ type: 'danger', message }));

  // `getByRole` throws if there are several notes, so this also proves that a single field is
  // marked.
  const marked = (field: RegExp) =>
    screen.getByRole('note').parentElement!.contains(screen.getByPlaceholderText(field));

  // Spaces alone count as a missing name.
  type(/^Recipient's name/, '  ');
  next();
  await told('Please fill the missing fields');
  expect(marked(/^Recipient's name/)).toBe(true);
  await fillIn();
  type(/contact number/, '');
  next();
  // Counted, because the earlier message would at once satisfy a check for the same text.
  await waitFor(() => expect(showMessage).toHaveBeenCalledTimes(2));
  expect(marked(/contact number/)).toBe(true);
  expect(post).not.toHaveBeenCalled();

  const data = { msg: 'We don’t deliver there' };
  // Refuses just the next post; later ones would succeed again.
  post.mockResolvedValueOnce({ error: { message: '422', response: { status: 422, data } } });
  type(/contact number/, '501234567');
  next();
  await told(data.msg);
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test('whoever leaves while the address is saved isn’t led to the checkout', async () => {
  await fillIn();
  navigation.isFocused.mockReturnValue(false);
  next();
  // Zero calls hold from the start, so it is the wait for the idle button that lets the saving
  // finish first.
  await checkouts(0);
  expect(post).toHaveBeenCalledTimes(1);
});
