import { ApiClient } from '../core/ApiClient';
import { readRecord, writeRecord } from '../core/deviceStorage';
import { StorageKeys } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import type { StoredSession, UserRecord } from './records';

/** Whoever is signed in: on the device, in the header of every request and in the store. */
export function keepSession(session: StoredSession) {
  writeRecord(StorageKeys.UserData, session);
  ApiClient.setClientToken(session.token);
  store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: session });
}

/** The same session, with what the server now says of the customer. */
export function updateCustomer(change: Partial<UserRecord>) {
  const session = readRecord<StoredSession>(StorageKeys.UserData);
  if (session) keepSession({ ...session, user: { ...session.user, ...change } });
}
