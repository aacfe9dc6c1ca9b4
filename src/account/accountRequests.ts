/*
 * Gathers the account's calls to the server. Each exported function pairs an address with a reader
 * for the answer and passes both to request, along with the caller's callbacks. Those callbacks
 * come last, so a function that takes nothing else can be given to useAnswer as it is. Where the
 * content of an answer does not matter, the reader is anything.
 */
import { UserRecord } from '../auth/records';
import { ApiClient } from '../core/requests/ApiClient';
import {
  anything,
  emptyable,
  flag,
  list,
  needed,
  record,
  type Read,
} from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';
import type { PickedPicture } from '../platform/pictures';
import { Product } from '../product/records';
import { postWithPicture } from './postWithPicture';
import {
  AppNotification,
  NumberCheck,
  Referral,
  TransferContact,
  VipPackage,
  WalletTransaction,
} from './records';

/** A profile that names no balance has none; before there is a profile, nobody knows. */
const Profile: Read<UserRecord> = (sent) => {
  // UserRecord is both the type and the function that reads it. The defaults follow the spread and
  // replace only null or undefined: missing points become 0, and 120 stays 120.
  const user = UserRecord(sent);
  return { ...user, balance: user.balance ?? 0, points: user.points ?? 0 };
};

export const getProfile = (...done: Done<UserRecord>) =>
  request(ApiClient.get('user/profile'), Profile, ...done);

export const updateToken = (fields: { device_token: string }, ...done: Done) =>
  request(ApiClient.post('user/update_token', fields), anything, ...done);

/**
 * All fields are optional, so a form can send just what it changes. The picture is no part of the
 * record and is added here.
 */
interface ProfileChange extends Partial<UserRecord> {
  picture?: PickedPicture;
}

/**
 * The picture is split off because it travels apart from the plain fields. It is undefined when
 * none was chosen.
 */
export const updateProfile = ({ picture, ...fields }: ProfileChange, ...done: Done) =>
  request(postWithPicture('user/update', fields, picture), anything, ...done);

export const updatePassword = (
  passwords: { old_password: string; password: string },
  ...done: Done
) => request(ApiClient.post('user/update_password', passwords), anything, ...done);

export const deleteAccount = (...done: Done) =>
  request(ApiClient.get('user/delete'), anything, ...done);

const Membership = emptyable(record<{ exists: boolean }>({ exists: flag }));

/** Whether the number is that of a retired soldier. */
export const checkMemberShipCode = (code: string, ...done: Done<{ exists: boolean }>) =>
  request(ApiClient.post('user/militaries', { code }), Membership, ...done);

export const getNotifications = (...done: Done<AppNotification[]>) =>
  request(ApiClient.get('user/notifications'), list(AppNotification), ...done);

/**
 * Despite its plural name, products holds a single product per entry. LikedProduct unwraps it and
 * sets the mark last, so { products: { id: 7 } } ends up as a product with id 7 and in_favourite
 * true, even if the server sent false.
 */
const Favourite = record<{ products: Product }>({ products: needed(Product) });
/** Such a list need not say that its products are liked. */
const LikedProduct = (sent: unknown): Product => ({
  ...Favourite(sent).products,
  in_favourite: true,
});

/**
 * Callers get plain products, with the wrapping already gone.
 */
export const getFavourites = (...done: Done<Product[]>) =>
  request(ApiClient.get('user/favourites/products'), list(LikedProduct), ...done);

/** The memberships on offer. */
export const getPackages = (...done: Done<VipPackage[]>) =>
  request(ApiClient.get('vip_packages'), list(VipPackage), ...done);

/**
 * Gifts arrive as bare products, so the Product reader is used directly, unlike for the
 * favourites.
 */
export const getGifts = (...done: Done<Product[]>) =>
  request(ApiClient.get('user/vip/gift_store'), list(Product), ...done);

// The wallet

export const getBalanceHistory = (...done: Done<WalletTransaction[]>) =>
  request(ApiClient.get('user/balance/history'), list(WalletTransaction), ...done);

/** Those who got money before. */
export const getTransferContacts = (...done: Done<TransferContact[]>) =>
  request(ApiClient.get('user/balance/contacts'), list(TransferContact), ...done);

/**
 * Its answer is handed to the caller as a NumberCheck, whereas confirmTransfer reports no content.
 */
export const checkContactTransfer = (
  contact: { name: string; mobile: string },
  ...done: Done<NumberCheck>
) => request(ApiClient.post('user/balance/check_mobile', contact), emptyable(NumberCheck), ...done);

/**
 * The amount is text and is sent in the form the caller gives it.
 */
export const confirmTransfer = (transfer: { mobile: string; amount: string }, ...done: Done) =>
  request(ApiClient.post('user/balance/transfer', transfer), anything, ...done);

// Invitations

export const fetchReferers = (...done: Done<Referral[]>) =>
  request(ApiClient.get('user/referral/list'), list(Referral), ...done);

/**
 * country_code may be left out, and nothing is filled in for it here.
 */
export const addReferral = (
  invitation: { referral_mobile: string; country_code?: string },
  ...done: Done
) => request(ApiClient.post('user/referral/add', invitation), anything, ...done);
