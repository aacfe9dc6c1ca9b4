/*
 * Holds the catalogue's requests, each pairing a call to the server with a reader that shapes the
 * answer before the caller's callbacks get it. Some pass the callbacks on untouched and leave a
 * failure to the caller; others take them apart to wrap the failure callback in tellFailure.
 */
import { tellFailure } from '../core/messages';
import { ApiClient } from '../core/requests/ApiClient';
import { path } from '../core/requests/path';
import { flag, list, needed, record } from '../core/requests/readers';
import { request, type Done } from '../core/requests/request';
import { Banner, SliderBanner } from '../home/records';
import { Product } from '../product/records';
import { Category, Department, MainProductEntry, Shop, SubCategory } from './records';

/** What a department's page shows. */
export interface DepartmentContents {
  sub_categories: Category[];
  products: Product[];
  main_products: MainProductEntry[];
  /** In the donation department these are the charities. */
  shops: Shop[];
  slider: SliderBanner[];
  slider_section_name?: string;
  /** Otherwise it is closed for now. */
  is_available: boolean;
  banners: Banner[];
}
/**
 * Shares its name with the interface, which works because types and values live apart in
 * TypeScript. It lists the fields that need a reader; slider_section_name has none and stands in
 * the type alone.
 */
const DepartmentContents = record<DepartmentContents>({
  sub_categories: list(Category),
  products: list(Product),
  main_products: list(MainProductEntry),
  shops: list(Shop),
  slider: list(SliderBanner),
  is_available: flag,
  banners: list(Banner),
});

/** The departments of the section. */
export const getCategories = (...done: Done<Department[]>) =>
  request(ApiClient.get('categories'), list(Department), ...done);

/**
 * Yields the whole contents of the department's page, not just its sub-categories. The path tag
 * builds the address around the id.
 */
export const getSubCategories = (departmentId: number, ...done: Done<DepartmentContents>) =>
  request(ApiClient.get(path`categories/${departmentId}`), DepartmentContents, ...done);

/** The parts of a department. */
export const getSubCategory = (category_id: number, ...[succeeded, failed]: Done<SubCategory[]>) =>
  request(
    ApiClient.post('categories/sub-categories', { category_id }),
    needed(list(SubCategory)),
    succeeded,
    tellFailure(failed),
  );

/** What the clinics of a department offer. */
export const getClinicCategories = (departmentId: number, ...done: Done<Category[]>) =>
  request(
    ApiClient.get(path`categories/sub-categories?category_id=${departmentId}`),
    list(Category),
    ...done,
  );

interface MainProductContents {
  products: Product[];
}
/**
 * The request below goes to the same address as a department's contents, narrowed by
 * main_product_id, so this reader names just the products.
 */
const MainProductContents = record<MainProductContents>({ products: list(Product) });

/** The products of one main product. */
export const getProductsOfMainProducts = (
  departmentId: number,
  mainProductId: number,
  ...done: Done<MainProductContents>
) =>
  request(
    ApiClient.get(path`categories/${departmentId}?main_product_id=${mainProductId}`),
    MainProductContents,
    ...done,
  );

/**
 * The rest parameter is split in its own signature so that the success callback goes through as it
 * is while the failure one is wrapped.
 */
export const getCategoryBanners = (category_id: number, ...[succeeded, failed]: Done<Banner[]>) =>
  request(
    ApiClient.post('banners/category', { category_id }),
    list(Banner),
    succeeded,
    tellFailure(failed),
  );

// No page asks for these yet.

export const getCategory = (id: number, ...[succeeded, failed]: Done<Category>) =>
  request(ApiClient.get(path`Category/${id}`), Category, succeeded, tellFailure(failed));

/**
 * Another name for the same function, so the callback receives the full department contents, with
 * the products as one field among them.
 */
export const getProductsOfCategories = getSubCategories;

/**
 * The direction is sent as a word: true becomes price-asc, false price-desc.
 */
export const getProducts = (
  category_id: number,
  ascending: boolean,
  ...[succeeded, failed]: Done<Product[]>
) =>
  request(
    ApiClient.post('products', { category_id, order_by: ascending ? 'price-asc' : 'price-desc' }),
    list(Product),
    succeeded,
    tellFailure(failed),
  );
