import { ApiClient } from '../core/ApiClient';
import { tellFailure } from '../core/messages';
import { request, type Failed, type Succeeded } from '../core/request';

const changeFavourites =
  (change: 'add' | 'delete') =>
  (productId: number, succeeded?: Succeeded<unknown>, failed?: Failed) =>
    request(
      ApiClient.post(`user/favourites/${change}/product`, { product_id: productId }),
      succeeded,
      tellFailure(failed),
    );

export const addToFavourites = changeFavourites('add');
export const deleteFromFavourites = changeFavourites('delete');
