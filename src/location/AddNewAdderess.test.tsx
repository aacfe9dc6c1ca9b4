import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ApiClient } from '../core/ApiClient';
import { AppSettings } from '../core/AppSettings';
import type { ScreenProps } from '../core/routes';
import { store } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { UAE } from '../core/UAE';
import { AddNewAdderess } from './AddNewAdderess';
import { deliverTo } from './servedPlace';

const mockNavigation = { setOptions: jest.fn(), goBack: jest.fn(), pop: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const emirate = { id: 1, name: 'Abu Dhabi' };
const region = { id: 11, name: 'Khalifa City' };
const branch = { id: 1, name: 'Abu Dhabi' };
const home = { id: 5, emirate, region, branch };
const [OWN, GIFT] = [false, true];

/** Opens the page as the checkout does, and saves what it shows. */
function save(button: string, params: object, data: object) {
  jest.clearAllMocks();
  deliverTo(home);
  jest.spyOn(ApiClient, 'post').mockResolvedValue({ status: 200, data: { status: 200, data } });
  const props = {
    navigation: mockNavigation,
    route: { params: { type: 'Checkout', ...params } },
  } as unknown;
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <AddNewAdderess {...(props as ScreenProps<'AddNewAdderess'>)} />
      </SafeAreaProvider>
    </Provider>,
  );
  fireEvent.click(screen.getByRole('button', { name: button }));
  const { pop, goBack } = mockNavigation;
  return waitFor(() => expect(pop.mock.calls.length + goBack.mock.calls.length).toBe(1));
}

test.each([
  ['gets the order and the customer', OWN, branch, { order: 6, served: 6, back: 2 }],
  ['of a gift gets the order alone', GIFT, branch, { order: 6, served: 5, back: 2 }],
  ['of another branch gets neither', OWN, { id: 2 }, { served: 5, back: 1 }],
])('an address added at checkout %s', async (_what, isGiftAddress, itsBranch, expected) => {
  store.dispatch({ type: CartActionTypes.CLEAR_DATA });
  const place = { country: UAE, emirate, region, branch, point: {} };
  await save('add address', { isGiftAddress, place }, { ...home, id: 6, branch: itsBranch });
  expect({
    order: store.getState().cart.selectedAddress?.id,
    served: AppSettings.getSelectedAddress()?.id,
    back: mockNavigation.pop.mock.lastCall?.[0] ?? 1,
  }).toEqual(expected);
});

test.each([
  ['to it follows', { ...home, name: 'Old' }, 'Villa 7'],
  ['to another address stays as it is', { id: 6, name: 'Office' }, 'Office'],
])('when an address is changed at checkout, the order %s', async (_what, ordered, name) => {
  store.dispatch({ type: CartActionTypes.SET_ADDRESS, data: ordered });
  await save('Edit Address', { addressObj: home }, { ...home, name: 'Villa 7' });
  expect(store.getState().cart.selectedAddress?.name).toBe(name);
});
