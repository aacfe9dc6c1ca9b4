import Toast from 'react-native-toast-message';

import { startStandIn, type StandIn } from '../../server/standIn';
import { AppSettings } from '../core/AppSettings';
import { buildSettings } from '../core/buildSettings';
import { ApiClient } from '../core/requests/ApiClient';
import { UAE } from '../core/UAE';
import { addressAt } from '../platform/mapServices';
import { findBranch, findPoint, isUnmoved } from './pointOnMap';
import { chooseCountry } from './servedPlace';

jest.mock('../platform/mapServices', () => ({ addressAt: jest.fn() }));
// Keeps the output quiet when the lookup of an address is made to fail.
jest.spyOn(console, 'warn').mockImplementation();
const toast = jest.spyOn(Toast, 'show').mockImplementation();
const told = () => toast.mock.calls.map(([{ text1 }]) => text1);

const seeb = { latitude: 23.67, longitude: 58.19 };
const atSea = { latitude: 25.5, longitude: 53 };

let standIn: StandIn;
// The server has to run first, as its URL goes into the settings that chooseCountry leads the
// requests to.
beforeAll(async () => {
  standIn = await startStandIn();
  for (const country of ['uae', 'oman', 'saudi', 'kuwait'] as const) {
    buildSettings.meatServers[country] = `${standIn.url}/meat/${country}/api/`;
  }
});
afterAll(() => standIn.close());

// Also undoes the failing lookup that one of the refusals sets for good.
beforeEach(async () => {
  toast.mockClear();
  jest.mocked(addressAt).mockResolvedValue('شارع النخيل');
  await chooseCountry(UAE);
});

// Degrees are compared at two decimals: 58.3799 and '58.3829' both become 58.38, so they match.
// Latitude and longitude may match different starting places, as the third row shows.
test.each([
  ['the usual place', 24.4332, 54.5601, {}, true],
  ['the centre of the country', 23.5884, 58.3799, { lat: '23.588', lng: '58.3829' }, true],
  ['one side from each of the two', 24.4332, 58.3799, { lat: 23.588, lng: 58.3829 }, true],
  ['elsewhere', 24.45, 54.5601, { lat: 23.588, lng: 58.3829 }, false],
])('the pin on %s', (_place, latitude, longitude, country, unmoved) => {
  expect(isUnmoved({ latitude, longitude }, country)).toBe(unmoved);
});

test('a point in another country is found without moving the customer there', async () => {
  expect(await findPoint(seeb)).toMatchObject({
    country: { id: 1 },
    emirate: { id: 31 },
    region: { id: 311 },
    address: 'شارع النخيل',
  });
  // The point lies in country 1, yet the server and the country in force are still those of the
  // start.
  expect(ApiClient.getURL()).toContain('/meat/uae/');
  expect(AppSettings.getCountryObj().id).toBe(0);
});

/**
 * Each row holds a title, a step that prepares the failure, the arguments for findPoint and the
 * one text the customer should see.
 */
const refusals: [string, () => void, Parameters<typeof findPoint>, string][] = [
  ['is not served', () => {}, [atSea], 'This region is not supported'],
  [
    'can’t be asked about',
    () => void jest.spyOn(ApiClient, 'post').mockResolvedValueOnce({ error: { message: '' } }),
    [seeb],
    'network error',
  ],
  [
    'has a country that is not listed',
    () => standIn.next('available_countries', { body: { status: 200, data: [] } }),
    [seeb],
    'network error',
  ],
  [
    'has no address',
    () => jest.mocked(addressAt).mockRejectedValue(new Error('none')),
    [seeb],
    'network error',
  ],
  [
    'is nonsense',
    () => standIn.next('geolocation', { body: { status: 200 } }),
    [seeb],
    'network error',
  ],
  [
    'lies in another country than the order',
    () => {},
    [seeb, true],
    'You cannot use different area for checkout',
  ],
];

test.each(refusals)('a point that %s is refused', async (_what, plan, point, text) => {
  plan();
  expect(await findPoint(...point)).toBeUndefined();
  expect(told()).toEqual([text]);
});

test('the branch of an area is asked of the server of its country', async () => {
  // Serves two checks: this id must not go along to another country's server, and at checkout it
  // differs from the branch 31 that is found.
  ApiClient.setBranchId(1);
  const oman = { id: 1, name: 'عمان' };
  const seebArea = [
    { id: 31, name: 'Muscat' },
    { id: 311, name: 'Seeb' },
  ] as const;
  expect(await findBranch(oman, ...seebArea)).toMatchObject({ id: 31 });
  expect(standIn.requests.at(-1)).toMatchObject({ server: 'meat/oman' });
  expect(standIn.requests.at(-1)!.headers).not.toHaveProperty('branch-id');

  // The server does name a branch here; it is refused because 31 isn't the branch of the order.
  expect(await findBranch(oman, ...seebArea, true)).toBeUndefined();
  // Here the server's own words should reach the customer.
  standIn.next('branches', { refuse: 'Closed today' });
  expect(await findBranch(oman, ...seebArea)).toBeUndefined();
  expect(told()).toEqual(['You cannot use different area for checkout', 'Closed today']);
});
