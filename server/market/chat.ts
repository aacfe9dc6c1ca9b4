/*
 * Carries the conversations between the owner of an ad and those who ask about it. A room stores
 * its ad and the asker; the owner is looked up through the ad, so roomsOf finds the same room for
 * both sides. When a sample person is written to, the reply is stored at once with a time shortly
 * ahead, and messagesIn hides it until then. Unread messages are counted by isSeen, which is set
 * when the reader fetches the list or a room.
 */
import dayjs from 'dayjs';
import { Router } from 'express';

import type { SampleCustomer } from '../account/sampleCustomers';
import { signedIn } from '../account/signedIn';
import { answer } from '../answer';
import type { Book } from '../books';
import { pageOf } from '../pages';
import { pick } from '../pick';
import { Refusal } from '../refusal';
import { numberIn } from '../sentFields';
import { serverTime } from '../serverTime';
import { adRecord, personRecord } from './adRecord';
import { people } from './people';
import type { Message, Room } from './sampleRooms';

const PAGE = 10;

/** After so many seconds the sample people answer. */
const THINKING = 4;

const texts = {
  ad: { en: 'This ad does not exist', ar: 'هذا الإعلان غير موجود' },
  room: { en: 'This conversation does not exist', ar: 'هذه المحادثة غير موجودة' },
  closed: { en: 'The seller prefers a call', ar: 'البائع يفضل الاتصال' },
  empty: { en: 'Please write a message first', ar: 'يرجى كتابة رسالة أولا' },
};

const ownersAnswers = [
  { en: 'Welcome! Yes, it is still for sale.', ar: 'حياك الله! نعم، ما زال معروضا.' },
  { en: 'Come and see it any day after four.', ar: 'تفضل لمعاينته أي يوم بعد الرابعة.' },
  { en: 'We will agree on the price when you are here.', ar: 'نتفاهم على السعر عند حضورك.' },
  { en: 'Fine. Call me when you are on your way.', ar: 'تمام. اتصل بي وأنت في الطريق.' },
];
const askersAnswers = [
  { en: 'Thank you for the quick answer.', ar: 'شكرا على سرعة الرد.' },
  { en: 'Let me talk to my brother first.', ar: 'دعني أكلم أخي أولا.' },
  { en: 'Good, I will write to you again.', ar: 'جميل، سأكتب لك مرة أخرى.' },
];

const ownerOf = ({ ads }: Book, room: Room) => ads.find(({ id }) => id === room.ad)?.user;

const roomsOf = (book: Book, { id }: SampleCustomer) =>
  book.rooms.filter((room) => room.asker === id || ownerOf(book, room) === id);

/** An answer is written down with the question, and there when its time has come. */
const isThere = ({ created_at }: Message) => created_at <= serverTime();
const messagesIn = (room: Room) => room.messages.filter(isThere);

/**
 * One flag per message is enough, since a room has two sides and the writer's own messages are
 * left out. Replies that are still to come do not count as news.
 */
const newsIn = (rooms: Room[], { id }: SampleCustomer) =>
  rooms.flatMap(messagesIn).filter(({ from, isSeen }) => from !== id && !isSeen);

export const countUnseen = (book: Book, customer: SampleCustomer) =>
  newsIn(roomsOf(book, customer), customer).length;

function markSeen(rooms: Room[], customer: SampleCustomer) {
  for (const message of newsIn(rooms, customer)) message.isSeen = true;
}

const messageRecord = ({ from, message, created_at }: Message, reader: SampleCustomer) => ({
  message,
  created_at,
  type: from === reader.id ? 'sending' : 'receiving',
});

export const chat = Router();

chat.get('/chat', signedIn, (request, response) => {
  const { book, customer } = request;
  const rooms = roomsOf(book, customer);
  // The last message is taken for granted, so a room must hold at least one whose time has come.
  // Sending keeps to this by filling a new room in the same request.
  const threads = rooms
    .map((room) => ({ room, last: messagesIn(room).at(-1)! }))
    .sort((one, other) => other.last.created_at.localeCompare(one.last.created_at));
  const { entries, meta } = pageOf(threads, request.query.page, PAGE);
  const records = entries.map(({ room, last }) => ({
    id: room.id,
    ad: adRecord(
      request,
      book.ads.find(({ id }) => id === room.ad)!,
    ),
    sender: personRecord(request, room.asker),
    last_message: messageRecord(last, customer),
  }));
  answer(response, records, { meta });
  // Covers all rooms of the reader, also those on other pages of the list.
  markSeen(rooms, customer);
});

chat.post('/chat/details', signedIn, ({ book, customer, body }, response) => {
  // The choice is limited to the customer's own rooms, so the number of a room between others is
  // refused as unknown.
  const room = pick(roomsOf(book, customer), body.chat_room_id, texts.room);
  answer(response, { messages: messagesIn(room).map((one) => messageRecord(one, customer)) });
  markSeen([room], customer);
});

chat.post('/chat/send', signedIn, ({ world, book, customer, body }, response) => {
  const ad = pick(book.ads, body.ad_id, texts.ad);
  const message = String(body.message ?? '');
  if (!message) throw new Refusal(texts.empty);

  const isOwner = ad.user === customer.id;
  const named = numberIn(body.chat_room_id);
  // Without a room number, all the sender's rooms on this ad remain. An owner with one asker is
  // understood, but with two the second lands in "others" and the request is refused. Somebody who
  // asks for the first time has no room yet, which is fine as long as they name none.
  const [known, ...others] = roomsOf(book, customer).filter(
    (one) => one.ad === ad.id && (!named || one.id === named),
  );
  // Owners talk with everybody who has asked, so they have to say with whom.
  if (others.length || (!known && (isOwner || named))) throw new Refusal(texts.room);
  // Only a new conversation is refused. One that exists goes on even after the owner has turned
  // chat off.
  if (!known && !ad.allowsChat) throw new Refusal(texts.closed);

  const room = known ?? { id: world.newId(), ad: ad.id, asker: customer.id, messages: [] };
  if (!known) book.rooms.push(room);
  // Keeping only what has arrived drops a reply that is still waiting. Two messages sent 2 seconds
  // apart therefore get one reply, 4 seconds after the second.
  room.messages = [
    // Whoever was about to answer reads this first.
    ...messagesIn(room),
    { from: customer.id, message, created_at: serverTime(), isSeen: false },
  ];
  answer(response, null);

  const reader = isOwner ? room.asker : ad.user;
  // Real customers write their own replies, so nothing is added for them.
  if (!people.some(({ id }) => id === reader)) return;
  const answers = isOwner ? askersAnswers : ownersAnswers;
  // The replies so far choose the next line, and the list starts again at its end: an owner who
  // has written 5 messages continues with 5 % 4 = 1, the second line.
  const given = room.messages.filter(({ from }) => from === reader).length;
  room.messages.push({
    from: reader,
    message: answers[given % answers.length]!,
    created_at: serverTime(dayjs().add(THINKING, 'seconds')),
    isSeen: false,
  });
});
