import Toast from 'react-native-toast-message';

import { startStandIn, type StandIn } from '../../server/standIn';
import { ApiClient } from '../core/ApiClient';
import { AppSettings } from '../core/AppSettings';
import { buildSettings } from '../core/buildSettings';
import { store } from '../core/store/appStore';
import { UAE } from '../core/UAE';
import { addressAt } from '../platform/mapServices';
import { chooseCountry } from './chooseCountry';
import { findServedPoint, isUnmoved, serveArea } from './pointOnMap';

jest.mock('../platform/mapServices', () => ({ addressAt: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation();
const toast = jest.spyOn(Toast, 'show').mockImplementation();
const told = () => toast.mock.calls.map(([{ text1 }]) => text1);

const khalifaCity = { latitude: 24.42, longitude: 54.58 };
const seeb = { latitude: 23.67, longitude: 58.19 };
const atSea = { latitude: 25.5, longitude: 53 };

let standIn: StandIn;
beforeAll(async () => {
  standIn = await startStandIn();
  for (const country of ['uae', 'oman', 'saudi', 'kuwait'] as const) {
    buildSettings.meatServers[country] = `${standIn.url}/meat/${country}/api/`;
  }
});
afterAll(() => standIn.close());

beforeEach(async () => {
  toast.mockClear();
  jest.mocked(addressAt).mockResolvedValue('شارع النخيل');
  await chooseCountry(UAE, { emptyLocation: true });
});

test.each([
  ['the usual place', 24.4332, 54.5601, {}, true],
  ['the centre of the country', 23.5884, 58.3799, { lat: '23.588', lng: '58.3829' }, true],
  ['one side from each of the two', 24.4332, 58.3799, { lat: 23.588, lng: 58.3829 }, true],
  ['elsewhere', 24.45, 54.5601, { lat: 23.588, lng: 58.3829 }, false],
])('the pin on %s', (_place, latitude, longitude, country, unmoved) => {
  expect(isUnmoved({ latitude, longitude }, country)).toBe(unmoved);
});

test('a point in another country leads to its server', async () => {
  const found = await findServedPoint(seeb);
  expect(found).toMatchObject({
    country: { id: 1 },
    emirate: { id: 31 },
    area: { id: 311 },
    address: 'شارع النخيل',
  });
  expect(ApiClient.getURL()).toContain('/meat/oman/');
  expect(AppSettings.getCountryObj().id).toBe(1);
});

const refusals: [string, () => void, Parameters<typeof findServedPoint>, string][] = [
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
    'This region is not supported',
  ],
  [
    'lies in another country than the order',
    () => {},
    [seeb, true],
    'You cannot use different area for checkout',
  ],
];

test.each(refusals)('a point that %s changes nothing', async (_what, plan, point, text) => {
  plan();
  expect(await findServedPoint(...point)).toBeUndefined();
  expect(told()).toEqual([text]);
  expect(ApiClient.getURL()).toContain('/meat/uae/');
  expect(AppSettings.getCountryObj().id).toBe(0);
});

test('an order keeps its emirate while its area is being chosen', async () => {
  const emirate = { id: 1, name: 'Abu Dhabi' };
  await serveArea(emirate, { id: 11, name: 'Khalifa City' });
  standIn.next('geolocation', {
    body: { status: 200, data: { available: 1, country: 'uae', emirate } },
  });
  await findServedPoint(khalifaCity, true);
  expect(store.getState().address.currentEmirate).toEqual(emirate);
});

describe('an area', () => {
  const headers = () => [
    ApiClient.getBranchId(),
    ApiClient.getEmirateId(),
    ApiClient.getRegionId(),
  ];
  const abuDhabi = [
    { id: 1, name: 'Abu Dhabi' },
    { id: 11, name: 'Khalifa City' },
  ] as const;
  const dubai = [
    { id: 2, name: 'Dubai' },
    { id: 22, name: 'Deira' },
  ] as const;

  test('is served once its branch is known', async () => {
    expect(await serveArea(...abuDhabi)).toBe(true);
    expect(headers()).toEqual([1, 1, 11]);
    expect(store.getState().address).toMatchObject({ currentRegion: { id: 11 } });
  });

  test('without an answer about its branch leaves everything as it was', async () => {
    standIn.next('branches', { refuse: 'Closed today' });
    expect(await serveArea(...dubai)).toBe(false);
    expect(headers()).toEqual([1, 1, 11]);
    expect(told()).toEqual(['Closed today']);
  });

  test('of another branch is refused to an order', async () => {
    expect(await serveArea(...dubai, true)).toBe(false);
    expect(headers()).toEqual([1, 1, 11]);
  });
});
