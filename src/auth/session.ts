import { getProfile } from '../account/accountRequests';
import { ApiClient } from '../core/ApiClient';
import { readRecord, removeStored, writeRecord } from '../core/deviceStorage';
import type { Failed } from '../core/request';
import { restart } from '../core/restart';
import { StorageKeys } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { forgetAddress } from '../location/servedPlace';
import { StoredSession, type UserRecord } from './records';

// Who is signed in: on the device, in the header of every request and in the store. It changes here alone.

function enter(session: StoredSession) {
  ApiClient.setClientToken(session.token);
  store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: session });
}

export function keepSession(session: StoredSession) {
  writeRecord(StorageKeys.UserData, session);
  enter(session);
}

/** Whoever the device knows from the last run, or nobody. Tells whether it is somebody. */
export function restoreSession() {
  const session = readRecord(StorageKeys.UserData, StoredSession);
  if (session?.token) enter(session);
  else store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: {} });
  return !!session?.token;
}

/** The same session, with what is now known of the customer. */
export function updateCustomer(change: Partial<UserRecord>) {
  const { user, token } = store.getState().session.user;
  if (token) keepSession({ user: { ...user, ...change } as UserRecord, token });
}

/** Takes over what the server now says of the customer. */
export function refreshCustomer(failed?: Failed) {
  const { token } = store.getState().session.user;
  return getProfile(({ data }) => {
    // Another customer may have signed in meanwhile.
    if (token === store.getState().session.user.token) updateCustomer(data);
  }, failed);
}

/** Forgets the session everywhere and starts the app anew. */
export function signOut() {
  ApiClient.setClientToken('');
  store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: {} });
  // What was begun is not for the eyes of the next customer.
  store.dispatch({ type: 'CLEAR_GIFT_CARD_DATA' });
  store.dispatch({ type: SessionActionTypes.SET_SELECTED_COUPON, data: '' });
  store.dispatch({ type: SessionActionTypes.UPDATE_SELECTED_SHOP_AREAS, data: [] });
  // Each by itself, so that a dead token can't survive because another removal failed.
  removeStored(StorageKeys.FirebaseToken);
  forgetAddress();
  removeStored(StorageKeys.AuthBanners);
  removeStored(StorageKeys.UserData);
  return restart();
}
