import { ApiClient } from '../core/ApiClient';
import { tellFailure } from '../core/messages';
import { list, needed } from '../core/readers';
import { request, type Done } from '../core/request';
import { CancelReason, SubCategory } from './records';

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
