import { ApiClient, type Fields } from '../core/ApiClient';
import { strings } from '../core/localisation/Localization';
import { showSuccess, tellFailure } from '../core/messages';
import { path } from '../core/path';
import { anything, list, needed } from '../core/readers';
import { request, type Done } from '../core/request';
import { Ad, AdField, CancelReason, SubCategory } from './records';

export const getCancelReasons = (...[succeeded, failed]: Done<CancelReason[]>) =>
  request(
    ApiClient.get('cancel_reasons'),
    needed(list(CancelReason)),
    succeeded,
    tellFailure(failed),
  );

export const getSubCategory = (category_id: number, ...[succeeded, failed]: Done<SubCategory[]>) =>
  request(
    ApiClient.post('categories/sub-categories', { category_id }),
    list(SubCategory),
    succeeded,
    tellFailure(failed),
  );

/** What a sub-category asks of its ads. */
export const getFields = (
  category_id: number,
  sub_category_id: number,
  ...[succeeded, failed]: Done<AdField[]>
) =>
  request(
    ApiClient.post('ads/fields', { category_id, sub_category_id }),
    needed(list(AdField)),
    succeeded,
    tellFailure(failed),
  );

/** The first page of those that a filter lets through. */
export const getAds = (filter: Fields, ...done: Done<Ad[]>) =>
  request(ApiClient.post('ads', filter), list(Ad), ...done);

export const getAd = (id: number | string, ...done: Done<Ad>) =>
  request(ApiClient.get(path`ads/details/${id}`), Ad, ...done);

/** An ad that is "canceled" may have a reason for it. */
export const _changeAdStatus = (
  ad_id: number,
  status: 'sold' | 'canceled',
  cancel_reason_id?: CancelReason['id'],
  ...[succeeded, failed]: Done
) =>
  request(
    ApiClient.post('ads/change-status', { ad_id, status, cancel_reason_id }),
    anything,
    succeeded,
    tellFailure(failed),
  );

export interface NewComment {
  ad_id: number;
  review: string;
  /** Of the comment that it answers. */
  parent_id?: number;
}

export const AddReview = (comment: NewComment, ...[succeeded, failed]: Done) =>
  request(
    ApiClient.post('ads/add-review', { ...comment }),
    needed(anything),
    (body) => {
      succeeded?.(body);
      showSuccess(strings('Your Comment is Currently reviewed'));
    },
    failed,
  );
