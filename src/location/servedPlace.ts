import { AppSettings, type NewAddressData } from '../core/AppSettings';
import { readRecord, removeStored, writeRecord } from '../core/deviceStorage';
import { ApiClient } from '../core/requests/ApiClient';
import { forgetSettings, loadSettings } from '../core/requests/serverSettings';
import { followServer } from '../core/section';
import { StorageKeys, type StorageKey } from '../core/StorageKeys';
import { dispatch, store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { UAE } from '../core/UAE';
import { getBranch, getEmirates, getRegions } from './locationRequests';
import { Address, Country, Emirate, Region, type Branch } from './records';

// Where the customer is served. Whatever depends on it changes here alone, and at once: the server, the
// headers of every request, the store, the settings holder and what the device keeps.

/** An area and who delivers there. */
export interface ServedArea {
  emirate: Emirate;
  region: Region;
  branch: Branch;
}

interface Place extends Partial<ServedArea> {
  /** A saved address that orders go to. */
  address?: Address;
  /** A point on the map, for want of an address. */
  point?: NewAddressData;
}

/** A place on the map with all that is known of it. */
export interface MapPlace extends ServedArea {
  country: Country;
  point: NewAddressData;
}

/** Only such an address says who delivers there. */
export const isComplete = <Somewhere extends Partial<ServedArea>>(
  address: Somewhere,
): address is Somewhere & ServedArea => !!address.region && !!address.emirate && !!address.branch;

/** Whether another branch delivers there than to the place where the customer is served. */
export const isElsewhere = (to: Partial<ServedArea>, country = AppSettings.getCountryObj()) =>
  !!place.region && isComplete(to) && (!isServedIn(country) || to.branch.id !== place.branch?.id);

function keep(key: StorageKey, record: object | undefined) {
  if (record) writeRecord(key, record);
  else removeStored(key);
}

let place: Place = {};

/** The point on the map where the customer is served for want of an address. */
export const pickedPlace = (): MapPlace | undefined =>
  place.point && isComplete(place)
    ? { ...place, point: place.point, country: AppSettings.getCountryObj() }
    : undefined;

function serve(next: Place) {
  place = next;
  const { emirate, region, branch, address, point } = next;
  ApiClient.setBranchId(branch?.id);
  ApiClient.setEmirateId(emirate?.id);
  ApiClient.setRegionId(region?.id);
  keep(StorageKeys.SelectedEmira, emirate);
  keep(StorageKeys.SelectedRegion, region);
  keep(StorageKeys.SelectedAddress, address);
  AppSettings.setSelectedAddress(address);
  AppSettings.setNewAddressData(point);
  dispatch({ type: SessionActionTypes.CHANGE_EMIRATE, data: emirate ?? {} });
  dispatch({ type: SessionActionTypes.CHANGE_REGION, data: region ?? {} });
  dispatch({ type: SessionActionTypes.CHANGE_BRANCH, data: branch ?? {} });
}

/** Before a country is chosen, the United Arab Emirates stand in for it. */
function enter(country?: Country) {
  AppSettings.setCountryObj(country ?? UAE);
  followServer();
  dispatch({ type: SessionActionTypes.CHANGE_COUNTRY, data: country ?? {} });
}

/** Settles when the settings of the country are known. */
function changeCountry(country: Country) {
  writeRecord(StorageKeys.SelectedCountry, country);
  if (!isServedIn(country)) forgetSettings();
  enter(country);
  return loadSettings();
}

export const isServedIn = ({ id }: Country) => AppSettings.getCountryObj().id === id;

/** Leads the app to another country, where nobody serves the customer yet. */
export function chooseCountry(country: Country) {
  const isOther = !isServedIn(country);
  const settled = changeCountry(country);
  if (isOther) serve({});
  return settled;
}

/** Serves the customer at a place on the map. */
export function serveAt({ country, ...found }: MapPlace) {
  if (!isServedIn(country)) changeCountry(country);
  serve(found);
}

/** Puts a saved address in force: from now on the app orders to it. */
export function deliverTo(address: Address, country = AppSettings.getCountryObj()) {
  if (!isComplete(address)) return;
  if (!isServedIn(country)) changeCountry(country);
  const { emirate, region, branch } = address;
  serve({ emirate, region, branch, address });
}

/** Orders go to no saved address any more, though the customer is served at the same place. */
export const forgetAddress = () => serve({ ...place, address: undefined });

/** Serves the customer where the last run of the app did. Tells whether a country was known. */
export function restorePlace() {
  const country = readRecord(StorageKeys.SelectedCountry, Country);
  enter(country);
  const address = readRecord(StorageKeys.SelectedAddress, Address);
  if (address && isComplete(address)) {
    deliverTo(address);
  } else {
    const emirate = readRecord(StorageKeys.SelectedEmira, Emirate);
    const region = emirate && readRecord(StorageKeys.SelectedRegion, Region);
    const { currentRegion, currentBranch } = store.getState().address;
    const branch = region?.id === currentRegion.id ? currentBranch : undefined;
    serve({ emirate, region, branch });
  }
  return !!country;
}

/**
 * Asks how the place is called in the language of this run, and who delivers there now. The address in
 * force says the same.
 */
export function refreshPlace() {
  const country = AppSettings.getCountryObj();
  const { emirate, region } = place;
  if (!emirate) return;

  const take = (news: Partial<ServedArea>) => {
    const isHere = place.emirate?.id === emirate.id && place.region?.id === region?.id;
    // Otherwise the customer has moved on meanwhile.
    if (!isHere || !isServedIn(country)) return;
    const address = place.address && { ...place.address, ...news };
    serve({ ...place, ...news, address });
  };
  getEmirates(country, ({ data }) => {
    const current = data.find(({ id }) => id === emirate.id);
    if (current) take({ emirate: current });
  });
  if (!region) return;
  getRegions(emirate.id, country, ({ data }) => {
    const current = data.find(({ id }) => id === region.id);
    if (current) take({ region: current });
  });
  getBranch(emirate.id, region.id, country, ({ data }) => {
    if (data.id) take({ branch: data });
  });
}
