/** Who a customer is to an outside service, with the proof that the server checks there. */
export interface SocialAccount {
  token: string;
  id: string;
  email?: string | null;
  first_name?: string | null;
  last_name?: string | null;
  /** Apple's whole answer as JSON. */
  credential?: string;
}

export type SocialKit = 'google' | 'facebook' | 'apple';
export type SocialKits = Record<SocialKit, () => Promise<SocialAccount>>;
