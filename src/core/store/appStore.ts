import { useSyncExternalStore } from 'react';

import { createAppStore, type AppState } from './createAppStore';

/** The one store of this run. */
export const { store, persistor } = createAppStore();

/** Everything that writes to the store does it with this, in and outside of components. */
export const { dispatch } = store;

/** A part of the store, which a component follows. It has to be there as it is, not made in place. */
export const useAppSelector = <Part>(select: (state: AppState) => Part) =>
  useSyncExternalStore(store.subscribe, () => select(store.getState()));
