import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import type { StandIn } from '../../../server/standIn';
import { startForApp } from '../../../server/startForApp';
import { AppType } from '../../core/AppType';
import type { Routes } from '../../core/routing/routes';
import { setAppType } from '../../core/section';
import { showScreen } from '../../showInTest';
import { ProductListDarvo } from './ProductListDarvo';

let standIn: StandIn;
beforeAll(async () => {
  standIn = await startForApp();
  setAppType(AppType.MARKET);
});
afterAll(() => standIn.close());

const questions = () => standIn.requests.filter(({ path }) => path === 'products');

/** The filter stands behind the list, which has tabs of the same names. */
const press = async (name: string) => {
  // The pattern takes a name that begins with Filter or ends with results, so "Filter" and "filter
  // results" are pressed as buttons, while "Highest price" is looked up as a radio.
  const role = /^Filter|results$/.test(name) ? 'button' : 'radio';
  fireEvent.click((await screen.findAllByRole(role, { name })).at(-1)!);
};

const goods = { category_id: '4' };
const feed = { ...goods, sub_category_id: '4101' };
const cheapest = { order_by: 'price-asc' };
const dearest = { order_by: 'price-desc' };

test.each<[string, Routes['ProductListDarvo'], string[], object]>([
  ['a search of the whole market', { search: 'hay' }, [], { ...cheapest, q: 'hay' }],
  ['a search for nothing', { departmentId: 4, search: '' }, [], { ...goods, ...cheapest }],
  [
    'the offers of one product',
    { departmentId: 4, mainProductId: 101 },
    ['Highest price'],
    { ...goods, ...dearest, main_product_id: '101' },
  ],
  [
    'a filter in which nothing was touched',
    { departmentId: 4, subCategoryId: 4101 },
    ['Filter', 'filter results'],
    { ...feed, ...cheapest },
  ],
  [
    'another part, which stays chosen',
    { departmentId: 4, subCategoryId: 4101, search: 'alfalfa' },
    ['Filter', 'Hay and straw', 'Highest price', 'filter results', 'Lowest price'],
    { ...goods, ...cheapest, sub_category_id: '4102', q: 'alfalfa' },
  ],
])('%s', async (_, params, steps, fields) => {
  const { navigation } = showScreen(ProductListDarvo, { params });
  // The options of all calls are merged, a later one winning, and the header button is then
  // rendered by hand.
  const { headerRight } = Object.assign({}, ...navigation.setOptions.mock.calls.flat());
  render(headerRight({}));
  for (const step of steps) {
    // A question that is on its way could be overtaken by the next one.
    await waitFor(() => expect(screen.queryAllByRole('progressbar')).toEqual([]));
    await press(step);
  }
  // An extra field with a value fails too, such as a q after the search for nothing.
  await waitFor(() => expect(questions().at(-1)?.fields).toEqual(fields));
});
