/*
 * Holds the requests about places: countries, emirates, areas, the branch of an area and the place
 * of a point. Each pairs a call with the reader that checks its answer and passes the callbacks
 * on. Those that take a country go through inCountry and so reach that country's server without
 * moving the customer there.
 */
import { ApiClient } from '../core/requests/ApiClient';
import { anything, list, type Read } from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';
import type { Point } from '../platform/Map';
import { inCountry } from './inCountry';
import { Branch, Country, Emirate, GeolocationReply, Region } from './records';

/** The served countries but for the United Arab Emirates. */
export const getCountries = (...done: Done<Country[]>) =>
  request(ApiClient.get('available_countries'), list(Country), ...done);

export const getEmirates = (country: Country, ...done: Done<Emirate[]>) =>
  request(ApiClient.get('emirates', inCountry(country)), list(Emirate), ...done);

/**
 * Takes no country, so it asks the server the app is using now.
 */
export const getEmiratesWithBranch = (...done: Done<Emirate[]>) =>
  request(ApiClient.get('emirates?with_branches=true'), list(Emirate), ...done);

export const getRegions = (
  emirateId: number | undefined,
  country: Country,
  ...done: Done<Region[]>
) =>
  request(
    ApiClient.post('regions', { emirate_id: emirateId }, inCountry(country)),
    list(Region),
    ...done,
  );

/**
 * Makes both branch requests below from one call, differing only in how strictly the answer is
 * read. With anything as the reader, an answer that names no branch still counts as served.
 */
const askForBranch =
  <Answer>(read: Read<Answer>) =>
  (
    emirateId: number | undefined,
    regionId: number | undefined,
    country: Country,
    ...done: Done<Answer>
  ) =>
    request(
      ApiClient.post(
        'branches',
        { emirate_id: emirateId, region_id: regionId },
        inCountry(country),
      ),
      read,
      ...done,
    );

/** The branch that serves an area. */
export const getBranch = askForBranch(Branch);

/** Whether any branch does: some answers don't say which. */
export const checkServed = askForBranch(anything);

/** Whether a point is served, and where it lies. */
export const getGeolocation = ({ latitude, longitude }: Point, ...done: Done<GeolocationReply>) =>
  request(
    ApiClient.post('geolocation', { lat: latitude, lng: longitude }),
    GeolocationReply,
    ...done,
  );
