import type { Department, Shop } from '../catalogue/records';
import type { CountType } from '../core/store/sessionReducer';
import type { Order } from '../orders/records';
import type { Product } from '../product/records';

type Id = number | string;

/** A promotional picture of a carousel. */
export interface SliderBanner {
  image?: string;
  /** The page that it opens, see pageLinks.ts. */
  page_link?: string;
  page_params?: Id;
  /** A web address, for want of a page. */
  link?: string;
}

/** A promotional picture anywhere else. */
export interface Banner {
  place?: 'home' | 'pop_up' | 'vip_banner';
  image?: string;
  page?: string;
  page_id?: Id;
  /** Stands in where `page_id` is missing. */
  table_id?: Id;
}

/** A row of products or shops that the server puts on the home. */
export type HomeSection = { name?: string; location?: 'top' | 'bottom' } & (
  { type: 'product'; items: { item: Product }[] } | { type: 'shop'; items: { item: Shop }[] }
);

export interface HomeData {
  banners: Banner[];
  home_sections: HomeSection[];
  slider: SliderBanner[];
  categories: Department[];
  limited_offer: Product[];
  repeat_orders: Order[];
  counts?: Partial<Record<CountType, number>>;
}

/** The shops of one kind that deliver to an address within 30 minutes. */
export interface ThirtyMinSection {
  id: number;
  name?: string;
  shops: Shop[];
}
