/*
 * Requests the 30-minute home, its sections and the shops of a section, and reads each answer with
 * a matching reader. The last two depend on the address and so post its place, while the home
 * needs none.
 */
import { Shop } from '../catalogue/records';
import { tellFailure } from '../core/messages';
import { ApiClient, type Fields } from '../core/requests/ApiClient';
import { path } from '../core/requests/path';
import { list, record } from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';
import type { Address } from '../location/records';
import { Order } from '../orders/records';
import { SliderBanner, ThirtyMinSection } from './records';

interface ThirtyMinHome {
  slider: SliderBanner[];
  /** The customer's running orders. */
  thirty_min: Order[];
}
const ThirtyMinHome = record<ThirtyMinHome>({
  slider: list(SliderBanner),
  thirty_min: list(Order),
});

/**
 * The address may be partial, so any of the three fields can be undefined. Its id is sent as
 * address_id.
 */
const zoneOf = ({ id, lat, lng }: Partial<Address>): Fields => ({ lat, lng, address_id: id });

/** What delivers to an address within 30 minutes. */
export const ThirtyMinApi = {
  // The callbacks are taken apart here to pass the failure through tellFailure. The other two
  // requests hand theirs on unchanged.
  getHomeData: (...[succeeded, failed]: Done<ThirtyMinHome>) =>
    request(ApiClient.get('home/thirty_min'), ThirtyMinHome, succeeded, tellFailure(failed)),

  getHomeSectionsData: (address: Partial<Address>, ...done: Done<ThirtyMinSection[]>) =>
    request(ApiClient.post('thirty_min_zone', zoneOf(address)), list(ThirtyMinSection), ...done),

  /** A page of the shops of one section. */
  getCategoryData: (
    categoryId: number,
    page: number,
    address: Partial<Address>,
    ...done: Done<Shop[]>
  ) =>
    request(
      ApiClient.post(
        path`thirty_min_zone/details?category_id=${categoryId}&page=${page}`,
        zoneOf(address),
      ),
      list(Shop),
      ...done,
    ),
};
