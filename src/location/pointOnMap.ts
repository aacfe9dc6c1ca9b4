import { ApiClient } from '../core/ApiClient';
import { AppConstants } from '../core/AppConstants';
import { AppSettings } from '../core/AppSettings';
import { writeRecord } from '../core/deviceStorage';
import { strings, type TextKey } from '../core/localisation/Localization';
import { showError, tellFailure } from '../core/messages';
import { StorageKeys } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { UAE } from '../core/UAE';
import type { Point } from '../platform/Map';
import { addressAt } from '../platform/mapServices';
import { chooseCountry } from './chooseCountry';
import { getBranch, getCountries, getGeolocation } from './locationRequests';
import type { Country, Emirate, Region } from './records';

/** What the server and the map know of a confirmed point. */
export interface ServedPoint {
  country: Country;
  /** Left open where the customer has to choose. */
  emirate?: Emirate;
  area?: Region;
  /** The areas to choose from, if the server lists them at once. */
  areas?: Region[];
  address: string;
}

/** The position of a record, if it has one. */
export const pointOf = ({ lat, lng }: { lat?: number | string; lng?: number | string } = {}) =>
  lat && lng ? { latitude: Number(lat), longitude: Number(lng) } : undefined;

const rounded = (degrees: unknown) => Number(degrees).toFixed(2);

/** Whether the pin still stands where the map opens by itself, which is nobody's address. */
export function isUnmoved({ latitude, longitude }: Point, country: Partial<Country>) {
  const starts = [AppConstants.UAELocation, country];
  return (
    starts.some(({ lat }) => rounded(lat) === rounded(latitude)) &&
    starts.some(({ lng }) => rounded(lng) === rounded(longitude))
  );
}

/** The countries by the words with which the server names them; any other word is the UAE. */
const countryIds: Record<string, number> = { oman: 1, saudi: 2, kuwait: 3, qatar: 3 };

async function countryNamed(word = '') {
  const wanted = countryIds[word];
  if (!wanted) return UAE;
  const countries = await getCountries();
  return countries?.data.find(({ id }) => Number(id) === wanted);
}

const refuse = (text: TextKey) => showError(strings(text));

/**
 * Finds out where a point lies and changes to the server of its country. Tells the customer why if it
 * can't be served. An order that is being paid stays in its country.
 */
export async function findServedPoint(
  point: Point,
  forCheckout = false,
): Promise<ServedPoint | undefined> {
  const { latitude, longitude } = point;
  store.dispatch({
    type: SessionActionTypes.UPDATE_REGION,
    data: { lat: latitude, lng: longitude },
  });

  const answer = await getGeolocation(point, undefined, ({ error }) =>
    refuse(error && !error.response ? 'error' : NOT_SERVED),
  );
  if (!answer) return undefined;
  const { available, country: word, emirate, region: area, regions: areas } = answer.data ?? {};
  if (!available) return void refuse(NOT_SERVED);

  const country = await countryNamed(word);
  const address = await addressAt(point).catch((error) => console.warn('address:', error.message));
  if (!country || !address) return void refuse('error');

  if (!forCheckout) chooseCountry(country, { emptyLocation: !area });
  else if (country.id !== AppSettings.getCountryObj().id) return void refuse(OTHER_AREA);
  return { country, emirate, area, areas, address };
}

const NOT_SERVED = 'This region is not supported';
const OTHER_AREA = 'You cannot use different area for checkout';

/** Makes an area the place that is served, if a branch delivers there. Tells whether it does. */
export async function serveArea(emirate: Emirate, area: Region, forCheckout = false) {
  const branch = await getBranch(emirate.id, area.id, undefined, tellFailure());
  if (!branch) return false;
  const id = branch.data?.id;
  if (forCheckout && Number(id) !== ApiClient.getBranchId()) {
    refuse(OTHER_AREA);
    return false;
  }

  ApiClient.setBranchId(id);
  ApiClient.setEmirateId(emirate.id);
  ApiClient.setRegionId(area.id);
  writeRecord(StorageKeys.SelectedEmira, emirate);
  writeRecord(StorageKeys.SelectedRegion, area);
  store.dispatch({ type: SessionActionTypes.CHANGE_EMIRATE, data: emirate });
  store.dispatch({ type: SessionActionTypes.CHANGE_REGION, data: area });
  return true;
}
