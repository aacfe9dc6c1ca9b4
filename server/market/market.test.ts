/*
 * Checks the ads of the market with their comments, chats and bookmarks, mostly by comparing what
 * different customers get to see. Each test gets a server and a small set of sample ads, and its
 * requests are made as the customer the app starts with until `signInAs` changes the token. Where
 * something only shows after a while, a test changes the time in the server's books instead of
 * waiting.
 */
import { existsSync } from 'node:fs';

import { AppType } from '../../src/core/AppType';
import { ApiClient } from '../../src/core/requests/ApiClient';
import type { StandIn } from '../standIn';
import { startForApp } from '../startForApp';
import { sampleAds } from './sampleAds';

jest.spyOn(console, 'warn').mockImplementation();

let standIn: StandIn;
beforeEach(async () => {
  standIn = await startForApp();
  ApiClient.changeURL(0, AppType.MARKET);
  // The 0 keeps the set small enough for whole lists of ids to be expected; the test of the pages
  // asks for 300 instead.
  standIn.world.books['market/uae'].ads = sampleAds('uae', 0);
});
afterEach(() => standIn.close());

/**
 * Changes the token of the client, so every later request of the test is made as this customer.
 * The id has to be one of the sample customers.
 */
const signInAs = (customer: number) =>
  ApiClient.setClientToken(
    standIn.world.signIn(standIn.world.customers.find(({ id }) => id === customer)!),
  );
const signInAsMariam = () => signInAs(2);

/**
 * An ad that may not be seen reads as undefined, which the tests use as the sign of a refusal.
 */
const read = async (path: string) => (await ApiClient.get(path)).data?.data as any;
const send = async (path: string, fields: Record<string, unknown>) =>
  (await ApiClient.post(path, fields)).data as any;
const idsOf = (list: { id: number }[]) => list.map(({ id }) => id);
/**
 * Keeps the order of the answer, as the tests compare the order along with the ids.
 */
const listed = async (fields = {}) => idsOf((await send('ads', fields)).data);

// Ads are found with `from: 2, to: 0`, so a `to` of 0 means that there is no upper end. The rows
// without `order_by` also fix the usual order, which does not follow the ids.
test.each([
  [{ category_id: 1 }, [6, 1, 3, 11, 4, 10, 2, 5, 7, 8]],
  [{ category_id: 2 }, []],
  [{ sub_category_id: 101, order_by: 'price-asc' }, [7, 1]],
  [{ price_from: 1000, price_to: 2000, order_by: 'price-desc' }, [10, 8, 2]],
  [{ region_id: 11 }, [1, 7]],
  [{ q: 'ناقه حلوب' }, [1]],
  [
    {
      fields: [
        { field_id: 1, value_id: 2 },
        { field_id: 2, from: 2, to: 0 },
      ],
    },
    [7, 8],
  ],
  [
    {
      fields: [
        { field_id: 102, value_id: 4 },
        { field_id: 4, value: 3 },
      ],
    },
    [2],
  ],
  [{ fields: [{ field_id: 5, value: 'BLACK' }] }, [1]],
])('ads for %j', async (fields, found) => {
  expect(await listed(fields)).toEqual(found);
});

test('the pages of a large market hold each ad once', async () => {
  standIn.world.books['market/uae'].ads = sampleAds('uae', 300);
  // Asked once beforehand, only to learn how many pages there are.
  const { meta } = await send('ads', {});
  const seen = [];
  for (let page = 1; page <= meta.last_page; page++) {
    seen.push(...idsOf((await send(`ads?page=${page}`, {})).data));
  }
  // One of the others was removed.
  expect(seen).toHaveLength(310);
  // The length alone would also be right if one ad came twice and another not at all.
  expect(new Set(seen).size).toBe(310);
});

test('only its owner sees a waiting ad and changes an ad; what is removed is gone for others', async () => {
  // Ad 2 is the customer's own and can be cancelled. Ad 1 is somebody else's, so the next request
  // must leave it published.
  await send('ads/change-status', { ad_id: 2, status: 'canceled', cancel_reason_id: 2 });
  await send('ads/change-status', { ad_id: 1, status: 'sold' });
  expect(await read('ads/details/2')).toMatchObject({ status: 'canceled' });
  expect(await read('ads/details/1')).toMatchObject({ status: 'published' });

  signInAsMariam();
  // Neither 2, now cancelled, nor 6, which is waiting, is listed for another customer, and their
  // pages do not open either.
  expect(await listed()).toEqual([1, 3, 11, 4, 10, 5, 7, 8]);
  expect([await read('ads/details/2'), await read('ads/details/6')]).toEqual([
    undefined,
    undefined,
  ]);
});

test('a comment shows to its writer at once, and to others once it was checked', async () => {
  const repliesIn = async () => (await read('ads/details/1')).reviews[0].replies;
  const before = await repliesIn();
  await send('ads/add-review', { ad_id: 1, parent_id: 1, review: 'Sold?' });
  // Neither this reply, whose parent is under another ad, nor the blank one after it may be kept,
  // so 'Sold?' is the only one to be added.
  await send('ads/add-review', { ad_id: 1, parent_id: 5, review: 'This is of another ad' });
  await send('ads/add-review', { ad_id: 1, parent_id: 1, review: '  ' });
  expect((await repliesIn()).slice(before.length)).toMatchObject([
    { review: 'Sold?', user: { first_name: 'Salem' } },
  ]);

  signInAsMariam();
  expect(await repliesIn()).toEqual(before);
  // Counts on ad 1 being the first in the books and on its first thread being the one that was
  // answered.
  const [thread] = standIn.world.books['market/uae'].ads[0]!.comments;
  // A time in the past stands for the wait until a comment is checked; after that, others see it
  // too.
  thread!.replies.at(-1)!.created_at = '2026-01-01 10:00:00';
  expect(await repliesIn()).toHaveLength(before.length + 1);
});

test('bookmarks stand apart from liked products', async () => {
  await send('user/favourites/add/ad', { ad_id: 3 });
  expect(await read('ads/details/3')).toMatchObject({ in_favourite: true });
  // An ad that was bookmarked must not turn up among the liked products.
  expect(await read('user/favourites/products')).toEqual([]);
  await send('user/favourites/delete/ad', { ad_id: 3 });
  expect(await read('ads/details/3')).toMatchObject({ in_favourite: false });
});

test('a customer who leaves takes their ads and comments along', async () => {
  // Leaving is a GET request, hence `read`, though it changes the books.
  await read('user/delete');
  signInAsMariam();
  // Ads 2 and 6 went with the customer who left.
  expect(await listed()).toEqual([1, 3, 11, 4, 10, 5, 7, 8]);
  // Written only to see it vanish when its writer leaves too.
  await send('ads/add-review', { ad_id: 5, review: 'Is she calm?' });
  await read('user/delete');
  expect(await read('ads/details/5')).toMatchObject({ reviews: [] });
  expect((await read('ads/details/1')).reviews).toMatchObject([{ id: 4 }]);
});

test('an owner answers one of several who ask, and nobody else reads it', async () => {
  const unseen = async () => (await read('home')).counts.chat;
  // Gives undefined for somebody who is not part of the room, as there is no answer to unwrap.
  const wordsIn = async (chat_room_id: number) =>
    (await send('chat/details', { chat_room_id }))?.data.messages.map(
      ({ type, message }: Record<string, string>) => [type, message],
    );
  signInAs(3);
  // A single blank is enough to open a room and is kept as it is, unlike a blank comment.
  await send('chat/send', { ad_id: 2, message: ' ' });
  const { chat_room_id: room } = await read('ads/details/2');

  signInAs(1);
  expect(await unseen()).toBe(2);
  // Fetching the list of chats is what marks them as seen, so the count has to be asked for before
  // and after it.
  const threads = await read('chat?page=1');
  expect(threads[0]).toMatchObject({ id: room, ad: { id: 2 }, sender: { first_name: 'Khalid' } });
  expect(await unseen()).toBe(0);
  // An owner must say which room is meant, as several people may ask about one ad. Those who ask
  // need only name the ad.
  expect(await send('chat/send', { ad_id: 2, message: 'To whom?' })).toBeUndefined();
  await send('chat/send', { ad_id: 2, chat_room_id: room, message: 'Yes?' });
  expect(await wordsIn(room)).toEqual([
    ['receiving', ' '],
    ['sending', 'Yes?'],
  ]);

  signInAsMariam();
  expect(await wordsIn(room)).toBeUndefined();
  expect(await unseen()).toBe(0);
});

test('the sample people answer the last question after a while', async () => {
  // The first room in the books has to be the one with id 1, which the requests below use.
  const room = standIn.world.books['market/uae'].rooms[0]!;
  const count = async () => (await send('chat/details', { chat_room_id: 1 })).data.messages.length;
  const before = await count();
  await send('chat/send', { ad_id: 1, message: 'Hello?' });
  await send('chat/send', { ad_id: 1, message: 'Is Friday fine?' });
  expect(await count()).toBe(before + 2);
  // Gives the last message the time of the one before it, so that the answer is due at once. Two
  // questions in a row get a single answer, which makes 3 more messages and not 4.
  room.messages.at(-1)!.created_at = room.messages.at(-2)!.created_at;
  expect(await count()).toBe(before + 3);
});

test('the number of an ad is confirmed by a code', async () => {
  const states = async () => {
    const { mobile_is_verifed, whatsapp_is_verifed } = await read('ads/details/2');
    return [mobile_is_verifed, whatsapp_is_verifed];
  };
  expect(await states()).toEqual([false, false]);
  const mobile = '509998877';
  await send('user/extra-mobiles/add', { mobile, calling_code: '971', country_code: 'AE' });
  // The code is looked up in the server's world by the number it was made for.
  await send('user/extra-mobiles/verify', { mobile, code: standIn.world.codes.get(mobile) });
  // Calls and WhatsApp are confirmed apart from each other, so only the first changes.
  expect(await states()).toEqual([true, false]);
});

test('every picture of the market is there', async () => {
  // Replaces the small set by the one that `sampleAds` makes when no count is given.
  standIn.world.books['market/uae'].ads = sampleAds('uae');
  const ads = await Promise.all(
    standIn.world.books['market/uae'].ads.map(({ id }) => read(`ads/details/${id}`)),
  );
  const rest = [
    await read('home'),
    await send('categories/sub-categories', { category_id: 1 }),
    await send('banners/category', { category_id: 1 }),
    await send('ads/fields', { category_id: 1, sub_category_id: 101 }),
  ];
  // Without a single picture the match is null and the filter below throws, so the test cannot
  // pass by finding nothing.
  const pictures = JSON.stringify([ads, rest]).match(/(?<=\/pictures\/)[^"]+/g)!;
  // A picture may lie in either of the two folders; it is missing only if neither has it.
  const missing = pictures.filter(
    (path) => !['server/pictures', 'src/assets/PNG'].some((at) => existsSync(`${at}/${path}`)),
  );
  expect(missing).toEqual([]);
});
