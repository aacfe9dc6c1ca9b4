import { act, fireEvent, screen } from '@testing-library/react';

import type { StandIn } from '../../server/standIn';
import { startForApp } from '../../server/startForApp';
import { AppSettings } from '../core/AppSettings';
import { heldValue } from '../core/heldValue';
import { ApiClient } from '../core/requests/ApiClient';
import { UAE } from '../core/UAE';
import { showScreen } from '../showInTest';
import { AddProductToMarket4 } from './AddProductToMarket4';
import { newDraft } from './adDraft';

let standIn: StandIn;
beforeAll(async () => {
  standIn = await startForApp();
});
afterAll(() => standIn.close());
// The country is shared by all tests, so it is put back after each one.
afterEach(() => AppSettings.setCountryObj(UAE));

const saudi = { id: 2, name: 'Saudi Arabia' };
const kuwait = { id: 3, name: 'Kuwait' };

/**
 * The draft is returned because the tests read their result from it and not from the page.
 */
function open() {
  const draft = heldValue(newDraft(1));
  const { navigation } = showScreen(AddProductToMarket4, { params: { draft, fields: [] } });
  return { draft, navigation };
}

// Each row has the country of the customer, the country of the chosen place and whether the place
// is taken.
test.each([
  ['Kuwait to Kuwait', kuwait, kuwait, true],
  ['Kuwait to the Emirates', kuwait, UAE, true],
  ['the Emirates to Kuwait', UAE, kuwait, true],
  ['the Emirates to Saudi Arabia', UAE, saudi, false],
  ['Saudi Arabia to Kuwait', saudi, kuwait, false],
])('an ad goes from %s if both have the same market', (_way, own, country, isTaken) => {
  AppSettings.setCountryObj(own);
  const { draft, navigation } = open();
  fireEvent.click(screen.getByRole('button', { name: /^Location, Mark/ }));
  // The page hands onSave to the map screen as a param. Calling it here plays the part of that
  // screen.
  const [, { onSave }] = navigation.navigate.mock.lastCall;
  const region = { id: 511, name: 'Salmiya' };
  act(() => onSave({ country, region, emirate: {}, point: { lat: 29.3, lng: 48 } }));
  expect(draft.get().region).toEqual(isTaken ? region : undefined);
});

test('a saved number of Egypt goes out with its letters', async () => {
  // The codes disagree on purpose: 20 belongs to Egypt and AE to the Emirates. The EG expected
  // below can therefore not be a copy of country_code.
  const number = { mobile: '1001234567', calling_code: '20', country_code: 'AE' };
  const answer = { status: 200, data: { data: [number] } };
  jest.spyOn(ApiClient, 'get').mockResolvedValueOnce(answer);
  const { draft } = open();
  // Lets the mocked answer arrive and render before the field is used.
  await act(async () => {});
  const [field] = screen.getAllByPlaceholderText('Contact number');
  // The typed 100 is how the saved number begins, which brings it up to be clicked.
  fireEvent.change(field!, { target: { value: '100' } });
  fireEvent.click(screen.getByText('+20 1001234567'));
  expect(draft.get().mobile.picked).toMatchObject({ callingCode: '20', letters: 'EG' });
});
