/*
 * Checks how a department and a filter become the body of the ads request. toMatchObject compares
 * only the keys that a case names, so other parts of the body may be undefined.
 */
import { adsBody, type AdFilter } from './adFilter';

const department = { category_id: 1 };
const camels = { ...department, sub_category_id: 12 };

// The field ids are written as 7, 3, 9, 11 and expected as 3, 7, 9, 11, since integer keys of an
// object are listed in ascending order. A range without an upper end gets 0 there.
test.each<[string, typeof department, AdFilter, object]>([
  ['a department', department, {}, { category_id: 1 }],
  ['an emptied search', department, { search: '' }, { q: '' }],
  [
    'a kind that was opened before another was chosen',
    camels,
    { subCategory: { id: 13 } },
    { sub_category_id: 12 },
  ],
  ['a chosen kind', department, { subCategory: { id: 13 } }, { sub_category_id: 13 }],
  ['the dearest first', department, { order: 'DESC' }, { order_by: 'price-desc' }],
  [
    'a place and prices',
    department,
    { region: { id: 11 }, prices: [0, 500] },
    { region_id: 11, price_from: 0, price_to: 500 },
  ],
  [
    'fields by their ids',
    department,
    { fields: { 7: { id: 31 }, 3: { from: '5' }, 9: 2, 11: 'white' } },
    {
      fields: [
        { field_id: '3', from: '5', to: 0 },
        { field_id: '7', value_id: 31 },
        { field_id: '9', value: 2 },
        { field_id: '11', value: 'white' },
      ],
    },
  ],
])('%s', (_, where, filter, body) => {
  expect(adsBody(where, filter)).toMatchObject(body);
});
