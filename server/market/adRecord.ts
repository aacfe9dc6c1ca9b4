/*
 * Builds the records of ads, people and comments that are sent out. adRecord looks up the names
 * behind the ids in an ad, turns stored paths into addresses and adds what depends on the reader:
 * their chat room and bookmark. commentRecords calls itself for the replies and, like adRecord,
 * leaves the names of people to personRecord. The stored objects are only read, and the records
 * are built anew for each request.
 */
import dayjs from 'dayjs';
import type { Request } from 'express';

import type { SavedNumber } from '../../src/components/fields/CustomInputMarket';
import { customerOf } from '../account/signedIn';
import { departments } from '../catalogue/departments';
import { placesOf } from '../location';
import { pictureAddress, serverAddress } from '../pictureAddress';
import type { Comment, SampleAd } from './ad';
import { kindOf } from './animals';
import { answerRecords } from './fields';
import { people } from './people';

/**
 * Looked up once on loading. The market needs a department of the type "ads", or the first use of
 * its id fails.
 */
export const livestock = departments.market.find(({ type }) => type === 'ads')!;

/** Others see of a person no more than this. */
export function personRecord(request: Request, userId: number) {
  const person = people.find(({ id }) => id === userId);
  if (person) {
    const { picture, ...names } = person;
    return { ...names, image: picture ? pictureAddress(request, `people/${picture}.webp`) : '' };
  }
  // Only the names and the image are taken from a customer, so the phone number stays out of the
  // record. An unknown id gives blank names instead of an error.
  const customer = request.world.customers.find(({ id }) => id === userId);
  const { first_name = '', last_name = '', image = '' } = customer ?? {};
  return { id: userId, first_name, last_name, image };
}

/** Customers have to confirm each number by a code. */
function isConfirmed({ world }: Request, owner: number, number?: SavedNumber) {
  const customer = world.customers.find(({ id }) => id === owner);
  // Owners who are not customers, such as the sample people, count as confirmed whatever the
  // number.
  if (!customer) return true;
  // The customer's main number is put into the shape of the extra ones, so that one test covers
  // both. The owner is compared as well, because a number that somebody else has confirmed must
  // not count here.
  return [
    { customer: owner, mobile: customer.mobile, isConfirmed: customer.is_verified === '1' },
    ...world.extraMobiles,
  ].some((one) => one.customer === owner && one.mobile === number?.mobile && one.isConfirmed);
}

/** An ad as lists show it, with the bookmark of whoever asks. */
export function adRecord(request: Request, ad: SampleAd) {
  const { id, name, description, price, created_at, views, mobile, whatsapp } = ad;
  const kind = kindOf(ad.animal);
  // An ad stores only its region, so the emirate is the one that contains it. If the places for
  // this request lack the region, both stay undefined and drop out of the JSON.
  const emirate = placesOf(request).find(({ regions }) =>
    regions.some((region) => region.id === ad.region),
  );
  const region = emirate?.regions.find((one) => one.id === ad.region);
  const customer = customerOf(request);
  // Finds the room in which the reader is the one asking. Owners get null for the rooms on their
  // own ad, since the asker there is somebody else.
  const ownRoom = request.book.rooms.find((room) => room.ad === id && room.asker === customer?.id);
  return {
    id,
    name,
    description,
    price,
    created_at,
    views,
    status: ad.state,
    store_name: ad.place ?? '',
    images: ad.pictures.map((path) => pictureAddress(request, path)),
    video: ad.video ? serverAddress(request, ad.video) : '',
    fields: answerRecords(request, kind, ad.answers),
    lat: ad.point?.lat ?? '',
    lng: ad.point?.lng ?? '',
    emirate_id: emirate && { id: emirate.id, name: emirate.name },
    region_id: region && { id: region.id, name: region.name },
    category: { id: livestock.id, name: livestock.name },
    sub_category: { id: kind.id, name: kind.name },
    user: personRecord(request, ad.user),
    is_special: ad.isFeatured ? '1' : '0',
    sold_by_kalvora: ad.isSoldByApp ? '1' : '0',
    mobile: mobile?.mobile ?? '',
    mobile_calling_code: mobile?.calling_code ?? '',
    mobile_country_code: mobile?.country_code ?? '',
    mobile_is_verifed: isConfirmed(request, ad.user, mobile),
    whatsapp: whatsapp?.mobile ?? '',
    whatsapp_calling_code: whatsapp?.calling_code ?? '',
    whatsapp_country_code: whatsapp?.country_code ?? '',
    whatsapp_is_verifed: isConfirmed(request, ad.user, whatsapp),
    allow_chat: ad.allowsChat ? '1' : '0',
    chat_room_id: ownRoom?.id ?? null,
    in_favourite: !!customer && request.book.bookmarksOf(customer).has(id),
  };
}

/** For so many seconds a new comment is read by the market's staff. Until then only its writer sees it. */
const CHECK = 60;

export function commentRecords(request: Request, comments: Comment[]): object[] {
  const reader = customerOf(request)?.id;
  // A comment that is held back hides its replies too, because they are reached only through it.
  // After 59 seconds it is still its writer's alone, from 60 on everybody gets it. Replies go
  // through the same test with their own time.
  return comments
    .filter(
      ({ user, created_at }) => user === reader || dayjs().diff(created_at, 'seconds') >= CHECK,
    )
    .map(({ replies, user, ...fields }) => ({
      ...fields,
      user: personRecord(request, user),
      replies: commentRecords(request, replies),
    }));
}
