import { tellFailure } from '../core/messages';
import { ApiClient } from '../core/requests/ApiClient';
import { anything, list, needed, record } from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';
import { getAd } from './adRequests';
import { ChatMessage } from './records';

const Details = record<{ messages: ChatMessage[] }>({ messages: needed(list(ChatMessage)) });

export const _getChatDetails = (chat_room_id: number, ...done: Done<ChatMessage[]>) =>
  request(
    ApiClient.post('chat/details', { chat_room_id }),
    (sent) => Details(sent).messages,
    ...done,
  );

/** What was written in a room. Where none is known, the ad may have one by now. */
export async function getMessages(
  adId: number,
  room: number | undefined,
  ...[succeeded, failed]: Done<ChatMessage[]>
) {
  const ad = room ? undefined : await getAd(adId, undefined, failed);
  const known = room ?? ad?.data.chat_room_id;
  if (known) await _getChatDetails(known, succeeded, failed);
  else if (ad) succeeded?.({ ...ad, data: [] });
}

/** Owners talk with several people about one ad: the room tells with whom. */
export const _sendMessage = (
  message: string,
  ad_id: number,
  chat_room_id: number | undefined,
  ...[succeeded, failed]: Done
) =>
  request(
    ApiClient.post('chat/send', { message, ad_id, chat_room_id }),
    anything,
    succeeded,
    tellFailure(failed, 'Your message may have arrived'),
  );
