/*
 * Lists the customer's saved cards and deletes one by its id, both through `request`.
 */
import { tellFailure } from '../core/messages';
import { ApiClient } from '../core/requests/ApiClient';
import { anything, list } from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';
import { SavedCard } from './records';

export const getCards = (...done: Done<SavedCard[]>) =>
  request(ApiClient.get('user/cards'), list(SavedCard), ...done);

/**
 * Nothing is read from the reply's content. The failure callback is wrapped in `tellFailure`,
 * unlike that of `getCards`.
 */
export const deleteCard = (cardId: number, ...[succeeded, failed]: Done) =>
  request(
    ApiClient.post('user/cards/delete', { card_id: cardId }),
    anything,
    succeeded,
    tellFailure(failed),
  );
