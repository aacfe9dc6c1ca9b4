import { ApiClient } from '../core/ApiClient';
import { tellFailure } from '../core/messages';
import { request, type Failed, type Succeeded } from '../core/request';
import type { CancelReason } from './records';

export const getCancelReasons = (succeeded?: Succeeded<CancelReason[]>, failed?: Failed) =>
  request(ApiClient.get<CancelReason[]>('cancel_reasons'), succeeded, tellFailure(failed));
