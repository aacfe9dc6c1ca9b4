/*
 * Checks the rules that sort carts into tabs, add them up and hold them to a minimum. Most cases
 * run under the rules of the server in force at the start; the last one switches to the market,
 * and nothing here switches back, so cases for the first rules belong above it.
 */
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import {
  _checkMinimum,
  _getTotalPrice,
  cartsIn,
  linesIn,
  tabsOf,
  tabToShow,
  tabWith,
} from './cartRules';
import { Cart } from './records';

/**
 * Goes through the `Cart` reader, so amounts and ids given as strings reach the rules as numbers.
 */
const cart = (fields: object) => Cart({ id: 1, ...fields });

// A cart of 0 still has a total, but no carts at all or one missing amount give none.
test.each([
  [['10.50', 4], 14.5],
  [[0], 0],
  [[], undefined],
  [[5, null], undefined],
])('carts of %j come to %s', (subtotals, total) => {
  expect(_getTotalPrice(subtotals.map((subtotal) => cart({ subtotal })))).toBe(total);
});

test.each([
  ['100', 99.99, true],
  [100, '100.00', false],
  ['', 0, false],
  [0, 0, false],
  ['many', 5, false],
])('a minimum of %j holds up a cart of %s: %s', (minimum_cart, subtotal, isHeldUp) => {
  // The second cart has no minimum, so the search, which starts from the end, must pass over it to
  // reach the first.
  const carts = [cart({ minimum_cart, subtotal }), cart({ subtotal: 1 })];
  expect(_checkMinimum(carts)).toBe(isHeldUp ? carts[0] : undefined);
});

test('departments with a tab of their own show there alone', () => {
  const details = [
    { id: 1, product: { id: 1 } },
    { id: 2, product: { id: 2 } },
  ];
  // The undefined id makes a cart without a department, which belongs to the tab of all; 232 has
  // to show in neither tab.
  const carts = [10, '168', 168, 232, undefined].map((id) =>
    cart({ details, department: id && { id } }),
  );
  expect(cartsIn({ id: 0 }, carts)).toEqual([carts[0], carts[4]]);
  expect(cartsIn({ id: 168 }, carts)).toEqual([carts[1], carts[2]]);
  // Two carts of two lines each: lines are counted, not carts.
  expect(linesIn({ id: 168 }, carts)).toBe(4);
  expect(linesIn({ id: 2 }, carts)).toBe(0);
});

// A wish for 10 or for an empty tab falls back to the first filled one. Only the tab of all is
// shown on request while empty.
test.each([
  [[10, 168], undefined, 0],
  [[10, 168], 168, 168],
  [[10, 168], 10, 0],
  [[10, 168], 2, 0],
  [[168], undefined, 168],
  [[168], 0, 0],
  [[], 168, 0],
])('with carts of %j and a wish for %s the tab %i shows', (departments, wanted, shown) => {
  const details = [{ id: 1, product: { id: 1 } }];
  const carts = departments.map((id) => cart({ details, department: { id } }));
  const tabs = tabsOf([{ id: 2 }, { id: 10 }, { id: 168 }]);
  expect(tabToShow(tabs, wanted, carts).id).toBe(shown);
});

test('the market has a tab for each department, and that of all lacks clinics alone', () => {
  const data = { country: 0, kind: 'market' } as const;
  store.dispatch({ type: SessionActionTypes.CHANGE_SERVER, data });
  const details = [{ id: 1, product: { id: 1 } }];
  const carts = [4, 6, 2].map((id) => cart({ details, department: { id } }));
  const tabs = tabsOf([{ id: 2 }, { id: 4 }, { id: 6 }]);
  // In the order all, 2, 4, 6: the first counts the lines of 4 and 6, as 2 is set apart here.
  expect(tabs.map((tab) => linesIn(tab, carts))).toEqual([2, 1, 1, 1]);
  expect([2, 4].map((id) => tabToShow(tabs, tabWith({ id })?.id, carts).id)).toEqual([2, 0]);
});
