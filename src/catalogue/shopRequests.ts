import { tellFailure } from '../core/messages';
import { ApiClient, type Fields } from '../core/requests/ApiClient';
import { path } from '../core/requests/path';
import { anything, id, list, maybe, needed, number, record, text } from '../core/requests/readers';
import { okOrCreated, request, type Done } from '../core/requests/request';
import { Product } from '../product/records';
import { Shop } from './records';

/** A group of a shop's products. */
export interface ShopMenu {
  id: number;
  name?: string;
}
export const ShopMenu = record<ShopMenu>({ id });

/** Something that a shop tells of itself, such as when it opens. */
export interface ShopFact {
  key?: string;
  value?: string;
}

export interface ShopBranch {
  name?: string;
  lat?: number;
  lng?: number;
}

/** A shop with a page of its products, in the market with all of them. */
export interface ShopContents extends Shop {
  products: Product[];
  menus: ShopMenu[];
  top_selling_products: Product[];
  // Only the market's shops have these.
  description?: string;
  info: ShopFact[];
  branches?: ShopBranch[];
  /** The addresses of the pictures. */
  banners: string[];
  /** The first one names a discount in per cent. */
  badges: { name?: string }[];
}

const ShopContents = record<ShopContents>({
  ...Shop.fields,
  products: list(Product),
  menus: list(ShopMenu),
  top_selling_products: list(Product),
  info: list(record<ShopFact>({})),
  branches: maybe(list(record<ShopBranch>({ lat: number, lng: number }))),
  banners: list(text),
  badges: list(record<{ name?: string }>({})),
});

export const getShopData = (shopId: number, isThirtyMin: boolean, ...done: Done<ShopContents>) =>
  request(
    ApiClient.get(path`shop/${shopId}` + (isThirtyMin ? '?is_thirty_min=1' : '')),
    ShopContents,
    ...done,
  );

/** A page of the products of a shop, of one of its menus, or of those that match a text. */
export function getShopDataSearch(
  shopId: number,
  page: number,
  menuId: number,
  text: string,
  isThirtyMin: boolean,
  ...done: Done<ShopContents>
) {
  const query = [
    `page=${page}`,
    menuId && `shop_menu_id=${menuId}`,
    text && path`q=${text}`,
    isThirtyMin && 'is_thirty_min=1',
  ];
  const fields = query.filter(Boolean).join('&');
  return request(ApiClient.get(path`shop/${shopId}?` + fields), ShopContents, ...done);
}

/** What a customer has written about a shop. */
export interface ShopReview {
  /** Their name. */
  user?: string;
  comment?: string;
  created_at?: string;
  rating?: number;
}
export const ShopReview = record<ShopReview>({ rating: number });

/** A question of those who rate a shop, with the answers to tick. */
export interface RatingQuestion {
  id: number;
  question?: string;
  tags: RatingTag[];
}
export interface RatingTag {
  id: number;
  tag?: string;
}
const RatingQuestion = record<RatingQuestion>({ id, tags: list(record<RatingTag>({ id })) });

export const getRatingQuestions = (...[succeeded, failed]: Done<RatingQuestion[]>) =>
  request(
    ApiClient.get('rating_questions'),
    needed(list(RatingQuestion)),
    succeeded,
    tellFailure(failed),
  );

/** Sends the answer to one question, or the final comment. */
export const addRate = (body: Fields, ...[succeeded, failed]: Done) =>
  request(ApiClient.post('shop/add-rate', body), anything, succeeded, failed, okOrCreated);

/** Whether the customer has ever bought from a shop. No page asks for it yet. */
export const checkIfUserBuyBefore = (shop_id: number, ...[succeeded, failed]: Done) =>
  request(
    ApiClient.post('shop/rate-validate', { shop_id }),
    anything,
    succeeded,
    failed,
    okOrCreated,
  );
