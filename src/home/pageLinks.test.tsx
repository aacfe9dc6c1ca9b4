import { showHook } from '../showInTest';
import { usePageLinks } from './pageLinks';

type Place = Parameters<typeof usePageLinks>[0];
const department = { name: 'Departments', params: { department: { id: 2 } } };
const shop = { name: 'RestaurantPage', params: { restaurant: { id: 2 } } };
const cart = { name: 'Cart', params: undefined };

test.each<[Place, 'guest' | 'customer', string, unknown, object | 'prompt' | 'nothing']>([
  ['home', 'guest', 'categories', 2, department],
  ['home', 'guest', 'vip', undefined, 'prompt'],
  ['home', 'customer', 'vip', undefined, { name: 'BeVIP', params: undefined }],
  ['home', 'guest', 'cart', undefined, 'prompt'],
  ['home', 'guest', 'order', 2, 'prompt'],
  ['home', 'customer', 'order', 2, { name: 'OrderDetails', params: { orderId: 2 } }],
  ['home', 'customer', 'shop', 2, 'nothing'],
  ['slider', 'guest', 'cart', undefined, cart],
  ['slider', 'guest', 'orders', undefined, 'prompt'],
  ['slider', 'customer', 'vip', undefined, 'nothing'],
  ['slider', 'customer', 'shops', 2, shop],
  ['push', 'guest', 'shop', 2, shop],
  ['push', 'customer', 'order_details', 2, { name: 'OrderDetails', params: { orderId: 2 } }],
  ['push', 'customer', 'product', undefined, 'nothing'],
  ['push', 'customer', 'constructor', 2, 'nothing'],
])('a link on the %s leads a %s to "%s"', (place, who, page, id, expected) => {
  const customer = who === 'customer' ? { id: 1 } : undefined;
  const setLoginModal = jest.fn();
  const { result, navigation } = showHook(() => usePageLinks(place, setLoginModal), { customer });
  result.current(page, id as number | undefined);

  expect(setLoginModal.mock.calls).toEqual(expected === 'prompt' ? [[true]] : []);
  const opened = navigation.dispatch.mock.calls.map(([action]) => action.payload);
  expect(opened).toEqual(typeof expected === 'object' ? [expected] : []);
});
