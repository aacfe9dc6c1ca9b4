import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';

import { AppSettings } from '../core/AppSettings';
import { store } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { CompleteOrder } from './CompleteOrder';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate, isFocused: () => true }),
}));

const verified = { first_name: 'Salem', is_verified: true };
const unverified = { first_name: 'Salem', is_verified: false };
const nameless = { first_name: ' ', is_verified: true };
const [ALL, SACRIFICES, GIFTS] = [0, 2, 168];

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
  const user = { id: 5, ...customer };
  const carts = [{ id: 1, department: { id: department || 10 }, details: [], subtotal: 80 }];
  AppSettings.setAllowOTP(allowOTP);
  store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: { user, token: 'a' } });
  store.dispatch({ type: CartActionTypes.CART_DATA, data: carts, owner: '5,0' });
  mockNavigate.mockClear();

  render(
    <Provider store={store}>
      <CompleteOrder tab={{ id: department }} total={80} isChanging={false} />
    </Provider>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Complete the order' }));
  const [page, choice] = road.split(' > ').reverse();
  if (choice) fireEvent.click(await screen.findByRole('button', { name: choice }));

  await waitFor(() => expect(mockNavigate).toHaveBeenCalledTimes(1));
  expect(mockNavigate).toHaveBeenCalledWith(page, {
    seletctedDepartmentcartItems: carts,
    department: { id: department },
    profileData: user,
  });
});

test('there is no order of carts that were emptied before it could begin', async () => {
  store.dispatch({ type: CartActionTypes.CART_DATA, data: [], owner: '5,0' });
  mockNavigate.mockClear();
  render(
    <Provider store={store}>
      <CompleteOrder tab={{ id: ALL! }} total={80} isChanging={false} />
    </Provider>,
  );
  const complete = screen.getByRole('button', { name: 'Complete the order' });
  fireEvent.click(complete);
  await waitFor(() => expect(complete.getAttribute('aria-busy')).not.toBe('true'));
  expect(mockNavigate).not.toHaveBeenCalled();
});
