/** The customer as sign-in and the profile give it. */
export interface UserRecord {
  id: number;
  first_name?: string;
  last_name?: string;
  email?: string;
  /** Without its calling code; missing after a sign-in through an outside service. */
  mobile?: string | null;
  country_code?: string;
  country_symbol?: string;
  image?: string;
  /** "1" once the number is confirmed. */
  is_verified?: string | number;
  is_vip?: number | boolean;
  balance?: number | string;
  points?: number | string;
  military_code?: string;
  token?: string;
}

/** The signed-in session as the device keeps it. */
export interface StoredSession {
  user: UserRecord;
  token: string;
}
