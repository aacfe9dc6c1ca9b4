import type { Shop } from '../catalogue/records';
import { ApiClient, type Fields } from '../core/ApiClient';
import { tellFailure } from '../core/messages';
import { readLists, request, requestList, type Done } from '../core/request';
import type { Address } from '../location/records';
import type { Order } from '../orders/records';
import type { SliderBanner, ThirtyMinSection } from './records';

interface ThirtyMinHome {
  slider: SliderBanner[];
  /** The customer's running orders. */
  thirty_min: Order[];
}

const zoneOf = ({ id, lat, lng }: Partial<Address>): Fields => ({ lat, lng, address_id: id });

/** What delivers to an address within 30 minutes. */
export const ThirtyMinApi = {
  getHomeData: (...[succeeded, failed]: Done<ThirtyMinHome>) =>
    request(
      ApiClient.get<ThirtyMinHome>('home/thirty_min'),
      (body) => {
        readLists(body.data, 'slider', 'thirty_min');
        succeeded?.(body);
      },
      tellFailure(failed),
    ),

  getHomeSectionsData: (
    address: Partial<Address>,
    ...[succeeded, failed]: Done<ThirtyMinSection[]>
  ) =>
    requestList(
      ApiClient.post<ThirtyMinSection[]>('thirty_min_zone', zoneOf(address)),
      (body) => {
        for (const section of body.data) readLists(section, 'shops');
        succeeded?.(body);
      },
      failed,
    ),

  /** A page of the shops of one section. */
  getCategoryData: (
    categoryId: number,
    page: number,
    address: Partial<Address>,
    ...done: Done<Shop[]>
  ) =>
    requestList(
      ApiClient.post<Shop[]>(
        `thirty_min_zone/details?category_id=${categoryId}&page=${page}`,
        zoneOf(address),
      ),
      ...done,
    ),
};
