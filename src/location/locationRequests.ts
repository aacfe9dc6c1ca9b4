import { ApiClient } from '../core/ApiClient';
import { request, type Done } from '../core/request';
import type { Branch, Country, Emirate, Region } from './records';

/** The served countries but for the United Arab Emirates. */
export const getCountries = (...done: Done<Country[]>) =>
  request(ApiClient.get<Country[]>('available_countries'), ...done);

export const getEmirates = (...done: Done<Emirate[]>) =>
  request(ApiClient.get<Emirate[]>('emirates'), ...done);

export const getRegions = (emirateId: number, ...done: Done<Region[]>) =>
  request(ApiClient.post<Region[]>('regions', { emirate_id: emirateId }), ...done);

/** The branch that serves an area. */
export const getBranch = (emirateId: number, regionId: number, ...done: Done<Branch>) =>
  request(
    ApiClient.post<Branch>('branches', { emirate_id: emirateId, region_id: regionId }),
    ...done,
  );
