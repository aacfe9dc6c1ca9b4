/*
 * Joins the slices into one state and builds a store that is kept on the device. Writing and
 * reading go through redux-persist, which saves each slice but `skipAuth` under the key "root".
 * Restoring is asynchronous: until the persistor reports that it is done, the store holds the
 * defaults.
 */
import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { persistReducer, persistStore } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';

import { keyValueStore } from '../../platform/keyValueStore';
import { addressReducer, type AddressPayloads } from './addressReducer';
import { cartReducer, type CartPayloads } from './cartReducer';
import { giftCardReducer, type GiftCardPayloads } from './giftCardReducer';
import { sessionReducer, type SessionPayloads } from './sessionReducer';
import { skipAuthReducer, type SkipAuthPayloads } from './skipAuthReducer';
import type { ActionsOf } from './sliceReducer';

export const rootReducer = combineReducers({
  session: sessionReducer,
  skipAuth: skipAuthReducer,
  address: addressReducer,
  giftCard: giftCardReducer,
  cart: cartReducer,
});

export type AppState = ReturnType<typeof rootReducer>;
/**
 * The tables are intersected, so a type that several slices answer needs the payload of each:
 * CHANGE_SERVER must carry the session's `data`, though the cart asks for nothing.
 */
export type AppAction = ActionsOf<
  SessionPayloads & SkipAuthPayloads & AddressPayloads & GiftCardPayloads & CartPayloads
>;

/**
 * redux-persist expects promises; `async` also turns a throw into a rejection.
 */
const storage = {
  getItem: async (key: string) => keyValueStore.read(key),
  setItem: async (key: string, text: string) => keyValueStore.write(key, text),
  removeItem: async (key: string) => keyValueStore.remove(key),
};

/** Builds the store and starts restoring what the device kept of it. */
export function createAppStore() {
  const store = configureStore({
    reducer: persistReducer<AppState>(
      {
        key: 'root',
        storage,
        blacklist: ['skipAuth'],
        // What an older release has kept lacks the fields that have come since.
        stateReconciler: autoMergeLevel2,
      },
      rootReducer,
    ),
    // With no middleware at all, only plain actions can be dispatched. The toolkit's default check
    // for serialisable actions would complain about redux-persist's own, which carry functions.
    middleware: () => new Tuple(),
  });
  return { store, persistor: persistStore(store) };
}
