/*
 * Runs the link hook for a place and a visitor, calls the function it returns, and compares what
 * reached the login prompt and the navigation. A row expects a page with its parameters, the
 * prompt, or neither.
 */
import { showHook } from '../showInTest';
import { usePageLinks } from './pageLinks';

/**
 * Taken from the hook itself, so a row with a place that the hook doesn't know fails to compile.
 */
type Place = Parameters<typeof usePageLinks>[0];
const department = ['Departments', { department: { id: 2 } }];
const shop = ['RestaurantPage', { restaurant: { id: 2 } }];
const order = ['OrderDetails', { orderId: 2 }];
const cart = ['Cart', { screen: 'CartScreen' }];

test.each<
  [Place, 'guest' | 'customer', string, number | undefined, unknown[] | 'prompt' | 'nothing']
>([
  ['home', 'guest', 'categories', 2, department],
  ['home', 'guest', 'vip', undefined, 'prompt'],
  ['home', 'customer', 'vip', undefined, ['BeVIP', undefined]],
  ['home', 'guest', 'cart', undefined, 'prompt'],
  ['home', 'guest', 'order', 2, 'prompt'],
  ['home', 'customer', 'order', 2, order],
  ['home', 'customer', 'shop', 2, 'nothing'],
  ['slider', 'guest', 'cart', undefined, cart],
  ['slider', 'guest', 'orders', undefined, 'prompt'],
  ['slider', 'customer', 'vip', undefined, 'nothing'],
  ['slider', 'customer', 'shops', 2, shop],
  ['push', 'guest', 'shop', 2, shop],
  ['push', 'customer', 'order_details', 2, order],
  ['push', 'customer', 'product', undefined, 'nothing'],
  ['push', 'customer', 'constructor', 2, 'nothing'],
])('a link on the %s leads a %s to "%s"', (place, who, page, id, expected) => {
  // Without a customer the hook sees a guest.
  const customer = who === 'customer' ? { id: 1 } : undefined;
  const setLoginModal = jest.fn();
  const { result, navigation } = showHook(() => usePageLinks(place, setLoginModal), { customer });
  result.current(page, id);

  // Both mocks are checked in each row: a prompt must not navigate as well, and 'nothing' means
  // that neither was called.
  expect(setLoginModal.mock.calls).toEqual(expected === 'prompt' ? [[true]] : []);
  expect(navigation.navigate.mock.calls).toEqual(Array.isArray(expected) ? [expected] : []);
});
