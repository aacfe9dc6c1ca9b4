/*
 * Checks `searchInData` through its callback: which items come back, in what order, and when it
 * stays silent. Every search here runs synchronously over `products` unless a case passes its own
 * `data`. The messages module is mocked, so the tests can see whether an error was shown.
 */
import { showError } from '../../core/messages';
import { searchInData, type SearchOptions } from './searchInData';

jest.mock('../../core/messages');
afterEach(() => jest.clearAllMocks());

const products = [
  { id: 1, name: 'Naimi lamb', price: 900, menu_id: '4' },
  { id: 2, name: 'Whole calf', price: '2500', menu_id: 5 },
  { id: 3, name: 'Chicken', price: '35.5', menu_id: 4 },
  { id: 4, name: 'Camel', menu_id: 6 },
];

/**
 * Gives the ids handed to `onResult`, or undefined if it was not called; that is how a withheld
 * empty result differs from an empty list.
 */
const search = (options: SearchOptions<(typeof products)[number]>) => {
  const onResult = jest.fn();
  searchInData({ data: products, ...options }, onResult);
  return onResult.mock.calls[0]?.[0].map(({ id }: { id: number }) => id);
};

// 'C' finds Camel and Chicken but not "Whole calf", as case counts; Camel has no price, counts as
// 0 and precedes 35.5, hence [4, 3].
test.each([
  [{ searchTxt: 'C' }, [4, 3]],
  [{ searchById: 4, keyOfSearch: 'menu_id' }, [3, 1]],
  [{ data: products.slice(0, 3) }, [3, 1, 2]],
  [{ data: products.slice(0, 3), sortByPriceUp: true }, [2, 1, 3]],
  [
    { data: [{ id: 5, name: 'Goat', price: '' }, ...products], sortByPriceUp: true },
    [2, 1, 3, 5, 4],
  ],
  [
    {
      data: [
        { id: 9, name: 'Shop' },
        { id: 8, name: 'Shop' },
      ],
    },
    [9, 8],
  ],
  [{ searchTxt: 'naimi' }, undefined],
  [{ searchTxt: 'naimi', autoComplete: true }, []],
])('%j finds %j', (options, found) => {
  expect(search(options as SearchOptions<(typeof products)[number]>)).toEqual(found);
});

test('says that there is nothing, unless it is told not to', () => {
  search({ searchTxt: 'x', showNoResultMessage: false });
  expect(showError).not.toHaveBeenCalled();
  search({ searchTxt: 'x' });
  expect(showError).toHaveBeenCalledWith('There are no results for this search');
});
