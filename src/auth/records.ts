import { amount, flag, id, maybe, record, text } from '../core/requests/readers';

/** The customer as sign-in and the profile give it. */
export interface UserRecord {
  id: number;
  first_name?: string;
  last_name?: string;
  email?: string;
  /** Without its calling code; missing after a sign-in through an outside service. */
  mobile?: string;
  country_code?: string;
  country_symbol?: string;
  image?: string;
  /** Whether the number is confirmed. */
  is_verified?: boolean;
  is_vip?: boolean;
  balance?: number | string;
  points?: number | string;
  military_code?: string;
  token?: string;
}
export const UserRecord = record<UserRecord>({
  id,
  is_verified: flag,
  is_vip: flag,
  balance: amount,
  points: amount,
});

/** The signed-in session as the device keeps it. */
export interface StoredSession {
  user?: UserRecord;
  token: string;
}
export const StoredSession = record<StoredSession>({ user: maybe(UserRecord), token: text });
