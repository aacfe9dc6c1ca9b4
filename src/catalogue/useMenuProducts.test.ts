/*
 * Runs the hook over a shop of two menus and three products, one of which belongs to no menu, and
 * compares the ids shown after opening, searching, choosing a menu and sorting. The error message
 * is mocked so that a search without hits can be observed.
 */
import { act } from '@testing-library/react';

import { showError } from '../core/messages';
import { showHook } from '../showInTest';
import type { ShopContents } from './shopRequests';
import { useMenuProducts } from './useMenuProducts';

jest.mock('../core/messages', () => ({ showError: jest.fn() }));

const shop = {
  menus: [{ id: 5 }, { id: 7 }],
  products: [
    { id: 1, name: 'Barley', price: 30, menu_id: 5 },
    { id: 2, name: 'Straw', price: 120, menu_id: 7 },
    { id: 3, name: 'Salt', price: 55 },
  ],
};

const open = (contents: Partial<ShopContents> = shop) => {
  const { result } = showHook(() => useMenuProducts(contents));
  const search = (text: string) => {
    act(() => result.current.setSearch(text));
    // A separate act, because the search reads the text of the last render; in the same act it
    // would still see the old one.
    act(() => result.current.serachOnData());
  };
  return { result, search, shown: () => result.current.products.map(({ id }) => id) };
};

test.each([
  ['the first menu, and what stands in all', shop.menus, [1, 3]],
  ['its only menu', [{ id: 7 }], [2, 3]],
  ['everything where there is no menu', [], [1, 2, 3]],
])('a shop opens with %s', (_, menus, ids) => {
  expect(open({ ...shop, menus }).shown()).toEqual(ids);
});

// The first hits run from the highest price down: 120, 55, 30 gives 2, 3, 1. Asking for the lowest
// first turns that round, and later searches keep it. Emptying the search brings menu 7 back.
test('a search finds in all menus until one is chosen, and keeps the order asked for last', () => {
  const { result, search, shown } = open();
  search('a');
  expect([shown(), result.current.menu]).toEqual([[2, 3, 1], undefined]);

  act(() => result.current.chooseMenu({ id: 7 }));
  expect(shown()).toEqual([2, 3]);
  act(() => result.current.sort(true));
  expect(shown()).toEqual([3, 2]);

  search('a');
  expect(shown()).toEqual([1, 3, 2]);
  search('camel');
  expect(showError).toHaveBeenCalledWith('There are no results for this search');
  expect(shown()).toEqual([1, 3, 2]);

  search('');
  expect([shown(), result.current.menu]).toEqual([[3, 2], { id: 7 }]);
});
