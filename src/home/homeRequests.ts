import type { Shop } from '../catalogue/records';
import { ApiClient } from '../core/ApiClient';
import { readLists, request, type Done } from '../core/request';
import type { Product } from '../product/records';
import type { HomeData } from './records';

/** The home of the meat and of the market section, from the server of the section. */
export const getHomeData = (...[succeeded, failed]: Done<HomeData>) =>
  request(
    ApiClient.get<HomeData>('home'),
    (body) => {
      const { data } = body;
      readLists(data, 'banners', 'slider', 'categories', 'limited_offer', 'repeat_orders');
      readLists(data, 'home_sections');
      for (const section of data.home_sections) {
        readLists(section, 'items');
        Object.assign(section, { items: section.items.filter(({ item }) => item) });
      }
      succeeded?.(body);
    },
    failed,
  );

interface OffersData {
  products: Product[];
  shops: Shop[];
}

export const getOffers = (...[succeeded, failed]: Done<OffersData>) =>
  request(
    ApiClient.get<OffersData>('offers'),
    (body) => {
      readLists(body.data, 'products', 'shops');
      succeeded?.(body);
    },
    failed,
  );
