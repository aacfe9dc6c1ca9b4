/*
 * Checks that after each way of changing the place the server, the request headers, the store, the
 * device and the settings holder agree on it. A case runs its steps, compares whereabouts() with
 * at(), then calls restorePlace() and compares again. The store lives on through that restart, and
 * a place without an address gets its branch from there. The remaining tests deal with stored
 * records that contradict each other, answers that come too late, and new names from the server.
 */
import { waitFor } from '@testing-library/react';

import { startStandIn, type StandIn } from '../../server/standIn';
import { AppSettings } from '../core/AppSettings';
import { buildSettings } from '../core/buildSettings';
import { readText, writeRecord } from '../core/deviceStorage';
import { ApiClient } from '../core/requests/ApiClient';
import { StorageKeys, type StorageKey } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { UAE } from '../core/UAE';
import {
  chooseCountry,
  deliverTo,
  forgetAddress,
  refreshPlace,
  restorePlace,
  serveAt,
} from './servedPlace';

/**
 * The branch takes the id of its emirate, so at() can expect one number for both: place(2, 21)
 * gives the headers [2, 2, 21].
 */
const place = (emirate: number, region: number) => ({
  emirate: { id: emirate, name: 'Emirate' },
  region: { id: region, name: 'Area' },
  branch: { id: emirate, name: 'Branch' },
});
const khalifaCity = { ...place(1, 11), country: UAE, point: { lat: 24.4, lng: 54.5 } };
const office = { ...place(2, 21), id: 2, name: 'Office' };
const oman = { id: 1, name: 'عمان', name_en: 'Oman' };
const inMuscat = { ...place(31, 311), id: 9 };

let standIn: StandIn;
beforeAll(async () => {
  standIn = await startStandIn();
  buildSettings.meatServers.uae = `${standIn.url}/meat/uae/api/`;
  buildSettings.meatServers.oman = `${standIn.url}/meat/oman/api/`;
});
afterAll(() => standIn.close());
beforeEach(() => {
  // Storage has to be empty first: restorePlace() then finds no place and clears the one that the
  // previous test left in the headers and the store.
  localStorage.clear();
  restorePlace();
});

/**
 * Nothing stored reads as an empty object, so the id is undefined, just as at() leaves it.
 */
const idOf = (key: StorageKey) => JSON.parse(readText(key) ?? '{}').id;

/** Everything that tells where the customer is served; each line has to agree with the others. */
const whereabouts = () => {
  const { currentEmirate, currentRegion, currentBranch } = store.getState().address;
  return {
    server: ApiClient.getURL()!.match(/meat\/(\w+)/)![1],
    headers: [ApiClient.getBranchId(), ApiClient.getEmirateId(), ApiClient.getRegionId()],
    store: [currentBranch.id, currentEmirate.id, currentRegion.id],
    device: [idOf(StorageKeys.SelectedEmira), idOf(StorageKeys.SelectedRegion)],
    address: [AppSettings.getSelectedAddress()?.id, idOf(StorageKeys.SelectedAddress)],
  };
};
const at = (server: string, emirate?: number, region?: number, address?: number) => ({
  server,
  headers: [emirate, emirate, region],
  store: [emirate, emirate, region],
  device: [emirate, region],
  address: [address, address],
});

test.each<[string, (() => unknown)[], ReturnType<typeof at>]>([
  ['a place on the map', [() => serveAt(khalifaCity)], at('uae', 1, 11)],
  [
    'a saved address after it',
    [() => serveAt(khalifaCity), () => deliverTo(office)],
    at('uae', 2, 21, 2),
  ],
  [
    'a place on the map after an address',
    [() => deliverTo(office), () => serveAt(khalifaCity)],
    at('uae', 1, 11),
  ],
  [
    'an address in another country',
    [() => deliverTo(office), () => deliverTo(inMuscat, oman)],
    at('oman', 31, 311, 9),
  ],
  ['another country', [() => deliverTo(office), () => chooseCountry(oman)], at('oman')],
  [
    'the same country once more',
    [() => chooseCountry(UAE), () => deliverTo(office), () => chooseCountry(UAE)],
    at('uae', 2, 21, 2),
  ],
  [
    'an address that was deleted',
    [() => deliverTo(office), () => forgetAddress()],
    at('uae', 2, 21),
  ],
])('%s is in force everywhere, also after a restart', (_what, steps, expected) => {
  // Nothing is awaited, although chooseCountry() returns a promise: the place has to change at
  // once, only the settings may follow later.
  for (const step of steps) step();
  expect(whereabouts()).toEqual(expected);
  restorePlace();
  expect(whereabouts()).toEqual(expected);
});

test('an address that an older release has kept beside another area wins', () => {
  writeRecord(StorageKeys.SelectedEmira, khalifaCity.emirate);
  writeRecord(StorageKeys.SelectedRegion, khalifaCity.region);
  writeRecord(StorageKeys.SelectedAddress, office);
  // The address is looked at first, and deliverTo() then overwrites the stored area 1/11 with
  // 2/21.
  restorePlace();
  expect(whereabouts()).toEqual(at('uae', 2, 21, 2));
});

test('answers about a place that the customer has left change nothing', async () => {
  serveAt(khalifaCity);
  const late = ['emirates', 'regions', 'branches', 'settings'];
  for (const path of late) standIn.next(path, { wait: 50 });
  chooseCountry(UAE);
  refreshPlace();
  const settled = chooseCountry(oman);
  // Needs no country, because chooseCountry() has already put Oman in force before its promise
  // settles.
  deliverTo(inMuscat);
  await settled;
  // Outlasts the 50 ms given to the late answers. Those about names belong to emirate 1, and with
  // 31 in force refreshPlace() drops them.
  await new Promise((passed) => setTimeout(passed, 150));
  expect(whereabouts()).toEqual(at('oman', 31, 311, 9));
  expect(AppSettings.getCurrency()).toBe('OMR');
});

test('the present names come from the server, also for the address in force', async () => {
  const [emirate, region, branch] = [
    { name: 'Abu Dhabi' },
    { name: 'Khalifa City' },
    { name: 'Abu Dhabi' },
  ];
  deliverTo({ ...place(1, 11), id: 1, name: 'Home' });
  refreshPlace();
  // Three separate answers each merge one record into the place and its address, so the full
  // result appears only after the last.
  await waitFor(() => {
    expect(store.getState().address).toMatchObject({
      currentEmirate: emirate,
      currentRegion: region,
      currentBranch: branch,
    });
    expect(AppSettings.getSelectedAddress()).toMatchObject({
      name: 'Home',
      emirate,
      region,
      branch,
    });
  });
});
