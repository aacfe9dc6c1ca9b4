import { useState } from 'react';

import { store, useAppSelector } from '../store/appStore';
import type { AppState } from '../store/createAppStore';

/** Each kind has departments, products, carts and orders of its own. The 30 minutes share the meat's. */
export type ServerKind = 'meat' | 'market';

export interface Server {
  /** Its id; 0 is the United Arab Emirates. */
  country: number;
  kind: ServerKind;
}

// The server in force. Only core/section changes it, and only for another one.

const inForce = ({ session }: AppState) => session.server;
const customer = ({ session }: AppState) => session.user.user?.id;

export const currentServer = () => inForce(store.getState());

const keyOf = ({ country, kind }: Server, customerId?: number) =>
  [country, kind, customerId].join();

/**
 * Where an answer comes from and whose it is. Ids and amounts of one server mean nothing on another,
 * carts and hearts of one customer nothing to the next.
 */
export interface Origin {
  server: string;
  customer?: number;
}
export const useOrigin = (): Origin => ({
  server: keyOf(useAppSelector(inForce)),
  customer: useAppSelector(customer),
});

/** The same in one text. */
export const useOriginKey = () => keyOf(useAppSelector(inForce), useAppSelector(customer));
export const originKey = (server = currentServer()) => keyOf(server, customer(store.getState()));

/** What a page was opened with, for as long as the server is in force that it is from. */
export function useWhileHere<T>(given: T) {
  const now = keyOf(useAppSelector(inForce));
  const [known, setKnown] = useState({ given, from: now });
  // An open page may be asked for something else.
  const isNew = given !== known.given;
  if (isNew) setKnown({ given, from: now });
  return isNew || now === known.from ? given : undefined;
}
