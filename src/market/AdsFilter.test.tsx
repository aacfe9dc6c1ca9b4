/*
 * Renders the filter page against a local server and checks the filter that its button hands to
 * `onDone`. The server, the place and the section are set once for all tests, while `open` gives
 * each test a page and a callback of its own.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import type { StandIn } from '../../server/standIn';
import { startForApp } from '../../server/startForApp';
import { AppType } from '../core/AppType';
import { setAppType } from '../core/section';
import { serveAt } from '../location/servedPlace';
import { UAE } from '../core/UAE';
import { showScreen } from '../showInTest';
import type { AdFilter } from './adFilter';
import { AdsFilter } from './AdsFilter';

let standIn: StandIn;
beforeAll(async () => {
  standIn = await startForApp();
  // `region` is declared further down. That works because this hook runs after the whole module
  // has been evaluated.
  serveAt({ country: UAE, emirate: { id: 1, name: 'Abu Dhabi' }, region, branch: {}, point: {} });
  setAppType(AppType.MARKET);
});
afterAll(() => standIn.close());

const region = { id: 11, name: 'Khalifa City' };
const livestock = { category_id: 1 };

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
const type = (name: string, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name }), { target: { value } });

/**
 * `apply` can be called repeatedly: it presses the button and returns what the latest call handed
 * over, or undefined if there was none.
 */
function open(params: { sub_category_id?: number } = {}) {
  const onDone = jest.fn<void, [AdFilter]>();
  const { navigation } = showScreen(AdsFilter, { params: { ...livestock, ...params, onDone } });
  const apply = () => {
    press('filter results');
    return onDone.mock.lastCall?.[0];
  };
  return { navigation, apply };
}

test('what was chosen is handed over, and after a reset the own area alone', async () => {
  const { navigation, apply } = open();
  expect(apply()).toEqual({ region });

  fireEvent.click(await screen.findByText('Sheep'));
  fireEvent.click(await screen.findByText('Naimi sheep'));
  type('Age, from', '2');
  type('Age, to', '05');
  press('Increase, Number of animals');
  press('Increase, Number of animals');
  type('Colour', 'white');
  fireEvent.click(screen.getByRole('radio', { name: 'Highest price' }));
  // The marked one again.
  fireEvent.click(screen.getByText('Sheep'));
  press(/^Region/);
  // Navigation is a mock, so no page of areas opens. The test takes the callback from the
  // parameters and plays the choice itself.
  const [, { onSelectArea }] = navigation.navigate.mock.lastCall;
  act(() => onSelectArea({ id: 12, name: 'Al Reem' }));
  // Two presses on "Increase" make the 2 under key 4, '05' stays as it was typed, and the second
  // press on "Sheep" has not emptied the fields.
  expect(apply()).toEqual({
    region: { id: 12, name: 'Al Reem' },
    subCategory: expect.objectContaining({ id: 102 }),
    fields: {
      102: { id: 4, name: 'Naimi sheep' },
      2: { from: '2', to: '05' },
      4: 2,
      5: 'white',
    },
    order: 'DESC',
  });

  // The calls are merged in order, so the latest `headerRight` counts. It is rendered by hand, as
  // the page only passes it to the navigation.
  const { headerRight } = Object.assign({}, ...navigation.setOptions.mock.calls.flat());
  render(headerRight());
  press('Reset');
  // Throws if the fields have gone: a reset empties them but keeps them on the page.
  screen.getByText('Naimi sheep');
  expect(screen.getByRole<HTMLInputElement>('textbox', { name: 'Age, from' }).value).toBe('');
  expect(apply()).toEqual({ region });
});

test('a list of one kind is narrowed by its fields, but to no other kind', async () => {
  open({ sub_category_id: 101 });
  await screen.findByText('Majaheem camel');
  expect(screen.queryByText('Filter by subsection')).toBeNull();
});
