/*
 * Adds products and ads to the customer's favourites or takes them out, through one request
 * builder whose path and body follow from the change and the kind.
 */
import { tellFailure } from '../core/messages';
import { ApiClient } from '../core/requests/ApiClient';
import { path } from '../core/requests/path';
import { anything } from '../core/requests/readers';
import { okOrCreated, request, type Done } from '../core/requests/request';

/** What customers can like. */
export type LikedKind = 'product' | 'ad';

/**
 * The kind also names the field of the body: 8 as a product is sent as product_id: 8, as an ad as
 * ad_id: 8.
 */
const changeFavourites =
  (change: 'add' | 'delete', kind: LikedKind) =>
  (id: number, ...[succeeded, failed]: Done) =>
    request(
      ApiClient.post(path`user/favourites/${change}/${kind}`, { [`${kind}_id`]: id }),
      anything,
      succeeded,
      tellFailure(failed),
      okOrCreated,
    );

export const addToFavourites = changeFavourites('add', 'product');
export const deleteFromFavourites = changeFavourites('delete', 'product');
export const addToBookMark = changeFavourites('add', 'ad');
export const deleteFromBookMark = changeFavourites('delete', 'ad');
