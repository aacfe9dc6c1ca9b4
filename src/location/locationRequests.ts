import { ApiClient } from '../core/ApiClient';
import { request, requestList, type Done } from '../core/request';
import type { Point } from '../platform/Map';
import type { Branch, Country, Emirate, GeolocationReply, Region } from './records';

/** The served countries but for the United Arab Emirates. */
export const getCountries = (...done: Done<Country[]>) =>
  requestList(ApiClient.get<Country[]>('available_countries'), ...done);

export const getEmirates = (...done: Done<Emirate[]>) =>
  requestList(ApiClient.get<Emirate[]>('emirates'), ...done);

export const getEmiratesWithBranch = (...done: Done<Emirate[]>) =>
  requestList(ApiClient.get<Emirate[]>('emirates?with_branches=true'), ...done);

export const getRegions = (emirateId: number | undefined, ...done: Done<Region[]>) =>
  requestList(ApiClient.post<Region[]>('regions', { emirate_id: emirateId }), ...done);

/** The branch that serves an area. */
export const getBranch = (
  emirateId: number | undefined,
  regionId: number | undefined,
  ...done: Done<Branch>
) =>
  request(
    ApiClient.post<Branch>('branches', { emirate_id: emirateId, region_id: regionId }),
    ...done,
  );

/** Whether a point is served, and where it lies. */
export const getGeolocation = ({ latitude, longitude }: Point, ...done: Done<GeolocationReply>) =>
  request(
    ApiClient.post<GeolocationReply>('geolocation', { lat: latitude, lng: longitude }),
    ...done,
  );
