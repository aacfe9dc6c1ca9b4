import { ApiClient } from '../core/ApiClient';
import { tellFailure } from '../core/messages';
import { path } from '../core/path';
import { anything } from '../core/readers';
import { request, type Done } from '../core/request';

const changeFavourites =
  (change: 'add' | 'delete') =>
  (productId: number, ...[succeeded, failed]: Done) =>
    request(
      ApiClient.post(path`user/favourites/${change}/product`, { product_id: productId }),
      anything,
      succeeded,
      tellFailure(failed),
    );

export const addToFavourites = changeFavourites('add');
export const deleteFromFavourites = changeFavourites('delete');
