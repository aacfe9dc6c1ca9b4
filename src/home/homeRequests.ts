import { Shop } from '../catalogue/records';
import { ApiClient } from '../core/requests/ApiClient';
import { list, record } from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';
import { Product } from '../product/records';
import { HomeData } from './records';

/** The home of the meat and of the market section, from the server of the section. */
export const getHomeData = (...done: Done<HomeData>) =>
  request(ApiClient.get('home'), HomeData, ...done);

interface OffersData {
  products: Product[];
  shops: Shop[];
}
const OffersData = record<OffersData>({ products: list(Product), shops: list(Shop) });

export const getOffers = (...done: Done<OffersData>) =>
  request(ApiClient.get('offers'), OffersData, ...done);
