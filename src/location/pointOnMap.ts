import { AppConstants } from '../core/AppConstants';
import { AppSettings } from '../core/AppSettings';
import { countryNamed } from '../core/countries';
import { strings, type TextKey } from '../core/localisation/Localization';
import { showError, tellFailure } from '../core/messages';
import { ApiClient } from '../core/requests/ApiClient';
import { UAE } from '../core/UAE';
import type { Point } from '../platform/Map';
import { addressAt } from '../platform/mapServices';
import { getBranch, getCountries, getGeolocation } from './locationRequests';
import type { Country, Emirate, GeolocationReply, Region } from './records';

/** The position of a record, if it has one on this earth. */
export function pointOf({ lat, lng }: { lat?: number | string; lng?: number | string } = {}) {
  const [latitude, longitude] = [Number(lat), Number(lng)];
  const isReal = Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
  return latitude && longitude && isReal ? { latitude, longitude } : undefined;
}

const rounded = (degrees: unknown) => Number(degrees).toFixed(2);

/** Whether the pin still stands where the map opens by itself, which is nobody's address. */
export function isUnmoved({ latitude, longitude }: Point, country: Partial<Country>) {
  const starts = [AppConstants.UAELocation, country];
  return (
    starts.some(({ lat }) => rounded(lat) === rounded(latitude)) &&
    starts.some(({ lng }) => rounded(lng) === rounded(longitude))
  );
}

async function findCountry(word?: string) {
  const wanted = countryNamed(word);
  if (!wanted) return UAE;
  const countries = await getCountries();
  return countries?.data.find(({ id }) => id === wanted);
}

const refuse = (text: TextKey) => showError(strings(text));

const NOT_SERVED = 'This region is not supported';
const OTHER_AREA = 'You cannot use different area for checkout';

/** What the server and the map know of a point. Emirate and area may be left to the customer. */
export interface FoundPoint extends Omit<GeolocationReply, 'country'> {
  country: Country;
  address: string;
}

/**
 * Finds out where a point lies, and tells the customer why if it can't be served. An order that is
 * being paid stays in its country.
 */
export async function findPoint(
  point: Point,
  forCheckout = false,
): Promise<FoundPoint | undefined> {
  const answer = await getGeolocation(point, undefined, ({ error }) =>
    refuse(error && !error.response ? 'error' : NOT_SERVED),
  );
  if (!answer) return undefined;
  if (!answer.data.available) return void refuse(NOT_SERVED);

  const country = await findCountry(answer.data.country);
  const address = await addressAt(point).catch((error) => console.warn('address:', error.message));
  if (!country || !address) return void refuse('error');
  if (forCheckout && country.id !== AppSettings.getCountryObj().id) return void refuse(OTHER_AREA);
  return { ...answer.data, country, address };
}

/**
 * Finds the branch that delivers to an area, and tells the customer why if there is none. An order that
 * is being paid stays with its branch.
 */
export async function findBranch(
  country: Country,
  emirate: Emirate,
  region: Region,
  forCheckout = false,
) {
  const answer = await getBranch(emirate.id, region.id, country, undefined, tellFailure());
  if (!answer) return undefined;
  if (forCheckout && answer.data.id !== ApiClient.getBranchId()) return void refuse(OTHER_AREA);
  return answer.data;
}
