import { ApiClient } from '../core/ApiClient';
import { tellFailure } from '../core/messages';
import { anything, list } from '../core/readers';
import { request, type Done } from '../core/request';
import { SavedCard } from './records';

export const getCards = (...done: Done<SavedCard[]>) =>
  request(ApiClient.get('user/cards'), list(SavedCard), ...done);

export const deleteCard = (cardId: number, ...[succeeded, failed]: Done) =>
  request(
    ApiClient.post('user/cards/delete', { card_id: cardId }),
    anything,
    succeeded,
    tellFailure(failed),
  );
