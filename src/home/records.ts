import { Department, Shop } from '../catalogue/records';
import { id, list, maybe, number, record, type Read } from '../core/requests/readers';
import type { CountType } from '../core/store/sessionReducer';
import { Ad } from '../market/records';
import { Order } from '../orders/records';
import { Product } from '../product/records';

/** A promotional picture of a carousel. */
export interface SliderBanner {
  image?: string;
  /** The page that it opens, see pageLinks.ts. */
  page_link?: string;
  page_params?: number;
  /** A web address, for want of a page. */
  link?: string;
  /** Words on the picture. */
  title?: string;
  sub_title?: string;
}
export const SliderBanner = record<SliderBanner>({ page_params: number });

/** A promotional picture anywhere else. */
export interface Banner {
  place?: 'home' | 'pop_up' | 'vip_banner';
  image?: string;
  page?: string;
  page_id?: number;
  /** Stands in where `page_id` is missing. */
  table_id?: number;
}
export const Banner = record<Banner>({ page_id: number, table_id: number });

/** A row that the server puts on the home. */
export type HomeSection =
  ProductSection | ShopSection | AdSection | BannerSection | DepartmentSection;

interface Section {
  name?: string;
  location?: 'top' | 'bottom';
}
interface ProductSection extends Section {
  type: 'product';
  items: Product[];
}
interface ShopSection extends Section {
  type: 'shop';
  items: Shop[];
}

interface AdSection extends Section {
  type: 'ads';
  items: Ad[];
}
interface BannerSection extends Section {
  type: 'banner';
  items: Banner[];
}
interface DepartmentSection extends Section {
  type: 'category';
  items: Department[];
}

/** Their entries stand one level deeper. */
const itemsOf = <Item>(read: Read<Item>) =>
  list((entry) => read((entry as { item: unknown }).item));

const sections = {
  product: record<ProductSection>({ type: () => 'product', items: itemsOf(Product) }),
  shop: record<ShopSection>({ type: () => 'shop', items: itemsOf(Shop) }),
  ads: record<AdSection>({ type: () => 'ads', items: itemsOf(Ad) }),
  banner: record<BannerSection>({ type: () => 'banner', items: itemsOf(Banner) }),
  category: record<DepartmentSection>({ type: () => 'category', items: itemsOf(Department) }),
};

/** Other kinds may come, which this app does not know yet. */
function HomeSection(sent: unknown): HomeSection {
  const { type } = sent as HomeSection;
  if (!Object.hasOwn(sections, type)) throw new Error(`a section of the kind ${type}`);
  return sections[type](sent);
}

type Counts = Partial<Record<CountType, number>>;

export interface HomeData {
  banners: Banner[];
  home_sections: HomeSection[];
  slider: SliderBanner[];
  categories: Department[];
  limited_offer: Product[];
  repeat_orders: Order[];
  counts?: Counts;
}
export const HomeData = record<HomeData>({
  banners: list(Banner),
  home_sections: list(HomeSection),
  slider: list(SliderBanner),
  categories: list(Department),
  limited_offer: list(Product),
  repeat_orders: list(Order),
  counts: maybe(record<Counts>({ cart: number, chat: number, notificaions: number })),
});

/** The rows above and below what stands in the middle of every home. */
export const sectionsAt = ({ home_sections }: HomeData, place: 'top' | 'bottom') =>
  home_sections.filter(({ location }) => (location === 'bottom') === (place === 'bottom'));

/** The shops of one kind that deliver to an address within 30 minutes. */
export interface ThirtyMinSection {
  id: number;
  name?: string;
  shops: Shop[];
}
export const ThirtyMinSection = record<ThirtyMinSection>({ id, shops: list(Shop) });
