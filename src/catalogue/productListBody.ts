import type { PriceLimits } from '../components/choices/PriceFilter';
import type { Fields } from '../core/requests/ApiClient';
import { Product } from '../product/records';
import type { SubCategory } from './records';

/** What a product list is narrowed to. */
export interface ProductListParams {
  departmentId?: number;
  subCategoryId?: number;
  mainProductId?: number;
}

export interface ProductListFilter {
  isHighestFirst: boolean;
  /** In place of the one that the list was opened with. */
  subCategory?: SubCategory;
  prices?: PriceLimits;
  text?: string;
}

/** The fields of the request; what has no value is left out. */
export const productListBody = (
  { departmentId, subCategoryId, mainProductId }: ProductListParams,
  { isHighestFirst, subCategory, prices, text }: ProductListFilter,
): Fields => ({
  category_id: departmentId || undefined,
  sub_category_id: (subCategory?.id ?? subCategoryId) || undefined,
  main_product_id: mainProductId || undefined,
  order_by: isHighestFirst ? 'price-desc' : 'price-asc',
  price_from: prices?.[0] || undefined,
  price_to: prices?.[1],
  q: text || undefined,
});

/** Here a product stands below the category that it is of. */
export function ListedProduct(sent: unknown): Product {
  const product = Product(sent);
  return { ...product, department: product.category ?? product.department };
}
