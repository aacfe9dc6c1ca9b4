import type { Department, Shop } from '../catalogue/records';

/** How long an offer lasts. Both times are of the server's clock. */
export interface LimitedOffer {
  has_limited_offer?: boolean | number;
  limited_offer_expired_at?: string;
  server_time?: string;
}

/** A product as lists show it. */
export interface Product {
  id: number;
  name?: string;
  image?: string;
  price?: number | string;
  old_price?: number | string | null;
  /** Its seller; the app's own products have none. */
  shop?: Pick<Shop, 'name'> | null;
  department?: Pick<Department, 'name'> | null;
  category?: { name?: string } | null;
  in_favourite?: boolean | number;
  /** It has options to choose before it can go into the cart. */
  has_attributes?: boolean | number;
  limited_offer?: LimitedOffer | null;
}
