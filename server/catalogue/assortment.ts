import type { Bilingual } from '../answer';
import type { BannerName } from '../banners';
import { numberIn } from '../sentFields';
import type { Cook } from './cooking';
import type { SampleDepartment } from './departments';
import type { Kind } from './kind';
import type { OptionKind } from './options';
import type { EarlierReview, RatingQuestion } from './reviews';

/** As records name a department, category or menu. */
export interface Named {
  id: number;
  name: Bilingual;
}

export interface SampleCategory extends Named {
  /** The department or category that it lies in. */
  parent: number;
  picture: string;
}

export interface SampleSize {
  id: number;
  weight: Bilingual;
  age?: Bilingual;
  price: number;
  oldPrice?: number;
}

export interface SampleProduct extends Named {
  /** All that it lies in, the department first. */
  path: Named[];
  /** The app sells the others itself. */
  shop?: number;
  /** The shops that sell it. */
  sellers: number[];
  picture: string;
  /** 0 where only the sizes have prices. */
  price: number;
  /** What it cost before it went on offer. */
  oldPrice?: number;
  sizes: SampleSize[];
  kind: Kind;
  /** The part of its shop's page that shows it; without one all do. */
  menu?: number;
  /** Percent off. */
  discount?: number;
  /** What its badge says instead of the discount. */
  badge?: Bilingual;
  /** What comes with it, and what it consists of, by the ids of products. */
  gifts?: Amount[];
  bundle?: Amount[];
}

interface Amount {
  product: number;
  quantity: number;
}

/** What a department is mostly visited for, with the products to choose from. */
export interface MainProduct extends Named {
  department: number;
  category?: Named;
  picture: string;
  products: number[];
}

export interface SampleShop extends Named {
  department: number;
  logo: string;
  banner: string;
  rating: number;
  /** Within how many minutes it delivers, or in which range; the others take no such orders. */
  minutes?: number | string;
  hours: [open: string, closed: string];
  /** The least that it delivers for. */
  minimumOrder?: number;
  bestSellers?: number[];
  about?: AboutShop;
}

/** What a shop tells of itself. */
export interface AboutShop {
  description: Bilingual;
  info: { key: Bilingual; value: Bilingual }[];
  branches: { name: Bilingual; lat: number; lng: number }[];
  /** The names of their pictures. */
  banners: string[];
  /** Percent off what is on offer there. */
  discount?: number;
}

/** The banners of a department. The heading above them may be missing. */
interface Carousel {
  heading?: Bilingual;
  banners: BannerName[];
}

/** What differs between the sections in what customers choose of a product. */
export interface ChoiceRules {
  /** The options whose prices are added. The others only show them. */
  priced: OptionKind[];
  /** Whether "without" names the parts that stay, and the rest lowers the price; else it names what is left out. */
  keepsParts: boolean;
  /** Whether one of several shops has to be chosen; else the product's own sells it. */
  needsShop: boolean;
}

/** What a server sells, and how. */
export interface Assortment {
  /** The market counts its departments anew: their ids mean others than in the meat section. */
  isMarket: boolean;
  departments: SampleDepartment[];
  categories: SampleCategory[];
  shops: SampleShop[];
  products: SampleProduct[];
  mainProducts: MainProduct[];
  /** By the id of the department. */
  carousels: Record<number, Carousel>;
  /** The ids of the departments that sell nothing now. */
  closed: number[];
  /** The ids of what goes with most products, and of what is offered beside a cart. */
  companions: number[];
  suggestions: number[];
  /** What special customers can have for free. */
  giftStore: number[];
  /** Restaurants that cook what customers buy. */
  cooks: Cook[];
  ratingQuestions: RatingQuestion[];
  earlierReviews: EarlierReview[];
  choiceRules: ChoiceRules;
  /** How many products a shop shows at a time. */
  shopPage: number;
  /** How many levels above its category the alternatives to a product are looked for. */
  alternativesAbove: 0 | 1;
}

/** The product that a request names, if there is one. */
export const findProduct = ({ products }: Pick<Assortment, 'products'>, id: unknown) =>
  products.find((one) => one.id === numberIn(id));

/** The shop that a request names, if there is one. */
export const findShop = ({ shops }: Pick<Assortment, 'shops'>, id: unknown) =>
  shops.find((one) => one.id === numberIn(id));

export const unknownProduct = { en: 'This product does not exist', ar: 'هذا المنتج غير موجود' };
export const unknownShop = { en: 'This shop does not exist', ar: 'هذا المتجر غير موجود' };

/** What a list shows as the price: that of the first size, where it is sold in sizes. */
export const priceOf = ({ price, sizes }: SampleProduct) => sizes[0]?.price ?? price;

/** As a record names the department that it belongs to. */
export function departmentOf({ departments }: Pick<Assortment, 'departments'>, id: number): Named {
  return { id, name: departments.find((one) => one.id === id)!.name };
}

/** A category as records name it, after all that it lies in, the department first. */
export function pathTo(all: Pick<Assortment, 'departments' | 'categories'>, id: number): Named[] {
  const category = all.categories.find((one) => one.id === id);
  if (!category) return [departmentOf(all, id)];
  return [...pathTo(all, category.parent), { id, name: category.name }];
}
