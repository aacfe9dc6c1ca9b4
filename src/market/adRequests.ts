import { SubCategory } from '../catalogue/records';
import { strings } from '../core/localisation/Localization';
import { showSuccess, tellFailure } from '../core/messages';
import { ApiClient, type Fields } from '../core/requests/ApiClient';
import { path } from '../core/requests/path';
import { anything, emptyable, list, needed, number, record } from '../core/requests/readers';
import { okOrCreated, request, type Done } from '../core/requests/request';
import type { PickedPicture } from '../platform/pictures';
import { uploadFile, uploadPicture, type DeviceFile } from '../platform/uploadFile';
import { Ad, AdField, CancelReason } from './records';

export const getCancelReasons = (...done: Done<CancelReason[]>) =>
  request(ApiClient.get('cancel_reasons'), needed(list(CancelReason)), ...done);

/** The departments of ads. */
export const getAdCategories = (...done: Done<SubCategory[]>) =>
  request(ApiClient.get('categories?type=ads'), needed(list(SubCategory)), ...done);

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

/** Puts the files themselves in the place of what the phone keeps. */
async function withFiles(sent: unknown): Promise<unknown> {
  if (typeof sent !== 'object' || !sent) return sent;
  if ('path' in sent) {
    const file = sent as PickedPicture | DeviceFile;
    return 'name' in file ? uploadFile(file.path, file.mime, file.name) : uploadPicture(file);
  }
  const parts = Object.entries(sent).map(async ([name, part]) => [name, await withFiles(part)]);
  return Object.fromEntries(await Promise.all(parts));
}

/** An ad that has arrived. Only its payment needs to know its id. */
interface SentAd {
  id?: number;
}

const sendAd =
  (where: string) =>
  async (ad: Fields, ...[succeeded, failed]: Done<SentAd>) =>
    request(
      ApiClient.post(where, (await withFiles(ad)) as Fields, ApiClient.withFiles),
      needed(emptyable(record<SentAd>({ id: number }))),
      succeeded,
      failed,
      okOrCreated,
    );

export const AddAd = sendAd('ads/create');
export const EditeAd = sendAd('ads/update');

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
    okOrCreated,
  );
