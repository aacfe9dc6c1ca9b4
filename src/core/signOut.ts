import { ApiClient } from './ApiClient';
import { removeStored } from './deviceStorage';
import { restart } from './restart';
import { StorageKeys } from './StorageKeys';
import { store } from './store/appStore';
import { SessionActionTypes } from './store/SessionActionTypes';

/** Forgets the session everywhere and starts the app anew. */
export function signOut() {
  ApiClient.setClientToken('');
  store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: {} });
  // Each by itself, so that a dead token can't survive because another removal failed.
  removeStored(StorageKeys.FirebaseToken);
  removeStored(StorageKeys.SelectedAddress);
  removeStored(StorageKeys.AuthBanners);
  removeStored(StorageKeys.UserData);
  return restart();
}
