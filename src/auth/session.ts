import { getProfile } from '../account/accountRequests';
import { readRecord, removeStored, writeRecord } from '../core/deviceStorage';
import { heldValue } from '../core/heldValue';
import { ApiClient } from '../core/requests/ApiClient';
import type { Failed } from '../core/requests/request';
import { originKey } from '../core/requests/server';
import { turns } from '../core/requests/turns';
import { restart } from '../core/restart';
import { StorageKeys } from '../core/StorageKeys';
import { dispatch, store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { forgetAddress } from '../location/servedPlace';
import { StoredSession, type UserRecord } from './records';

// Who is signed in: on the device, in the header of every request and in the store. It changes here alone.

function enter(session: StoredSession) {
  ApiClient.setClientToken(session.token);
  dispatch({ type: SessionActionTypes.UPDATE_USER, data: session });
}

export function keepSession(session: StoredSession) {
  writeRecord(StorageKeys.UserData, session);
  enter(session);
}

/** Whoever the device knows from the last run, or nobody. Tells whether it is somebody. */
export function restoreSession() {
  const session = readRecord(StorageKeys.UserData, StoredSession);
  // The store knows better: it has forgotten the balance of another country.
  const known = store.getState().session.user;
  if (session?.token) enter(known.token === session.token ? { ...session, ...known } : session);
  else dispatch({ type: SessionActionTypes.UPDATE_USER, data: {} });
  return !!session?.token;
}

/** The same session, with what is now known of the customer. */
export function updateCustomer(change: Partial<UserRecord>) {
  const { user, token } = store.getState().session.user;
  if (token) keepSession({ user: { ...user, ...change } as UserRecord, token });
}

/** Whether money may have left since the balance was last loaded. */
export const isBalanceOld = heldValue(false);

const profileAsked = turns();

/** Money may have left. Only a profile that is asked for from now on tells what there is. */
export function doubtBalance() {
  const isLatest = profileAsked();
  isLatest();
  updateCustomer({ balance: undefined });
  isBalanceOld.set(true);
}

/** Takes over what the server now says of the customer, also where that is nothing any more. */
export function refreshCustomer(failed?: Failed) {
  const asked = originKey();
  const isLatest = profileAsked();
  return getProfile(({ data }) => {
    const { token } = store.getState().session.user;
    // Another customer may have signed in meanwhile, and the balance is that of a country.
    if (!token || asked !== originKey() || !isLatest()) return;
    keepSession({ user: data, token });
    isBalanceOld.set(false);
  }, failed);
}

/** What the device keeps for the customer beside the store. */
const personal = [
  StorageKeys.UserData,
  StorageKeys.FirebaseToken,
  StorageKeys.AuthBanners,
  StorageKeys.RateOrderId,
  StorageKeys.PushNotificationData,
  StorageKeys.UpdatePushNotificationCount,
  StorageKeys.IsBan,
];

/** Forgets the session everywhere and starts the app anew. */
export function signOut() {
  ApiClient.setClientToken('');
  forgetAddress();
  dispatch({ type: SessionActionTypes.SIGN_OUT });
  personal.forEach(removeStored);
  return restart();
}
