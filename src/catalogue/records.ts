import { amount, flag, id, list, maybe, number, record, type Read } from '../core/requests/readers';

/** A top-level category of the catalogue. */
export interface Department {
  id: number;
  name?: string;
  image?: string;
  /** In the market it says which page the department opens. */
  type?: 'ads' | 'products' | 'clinics';
}
export const Department = record<Department>({ id });

/** A part of a department, at any depth. */
export interface Category {
  id: number;
  name?: string;
  image?: string;
  sub_categories: Category[];
  /** It stands for a single product. */
  has_one_product: boolean;
  product_id?: number;
}
export const Category: Read<Category> = record<Category>({
  id,
  sub_categories: (sent) => list(Category)(sent),
  has_one_product: flag,
  product_id: number,
});

/** A part of a department, without what lies below it. */
export interface SubCategory {
  id: number;
  name?: string;
  image?: string;
}
export const SubCategory = record<SubCategory>({ id });

/** What a record tells of a shop, department or category that it belongs to. */
export interface Named {
  id?: number;
  name?: string;
}
export const Named = record<Named>({ id: number });

/** A kind of product that a department offers in several forms. */
export interface MainProductEntry {
  id: number;
  name?: string;
  image?: string;
  category?: Named;
}
export const MainProductEntry = record<MainProductEntry>({ id, category: maybe(Named) });

/** A shop or restaurant. */
export interface Shop {
  id: number;
  name?: string;
  /** Its logo. */
  image?: string;
  banner?: string;
  /** The same in the market. */
  cover_image?: string;
  department?: Named;
  rating?: number;
  has_tamara?: boolean;
  /** Minutes, or a range of them such as "25-30". */
  thirty_min_delivery_time?: number | string;
  /** Whether it takes 30-minute orders now. */
  thirty_min_available?: boolean;
  open_time?: string;
  closed_time?: string;
}
export const Shop = record<Shop>({
  id,
  department: maybe(Named),
  rating: number,
  has_tamara: flag,
  thirty_min_delivery_time: amount,
  thirty_min_available: flag,
});
