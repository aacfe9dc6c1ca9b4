/** The customer as sign-in and the profile give it. */
export interface UserRecord {
  id: number;
  first_name?: string;
  last_name?: string;
  email?: string;
  mobile?: string;
  country_code?: string;
  country_symbol?: string;
  image?: string;
  is_verified?: number | boolean;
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
