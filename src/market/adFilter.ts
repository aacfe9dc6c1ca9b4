import type { PriceLimits } from '../components/choices/PriceFilter';
import type { Fields } from '../core/requests/ApiClient';
import type { Region } from '../location/records';
import type { AdField } from './records';

/** What is sought in a field: one of its choices, a range, a count or a text. */
export type FieldSearch = { id?: number } | { from?: string; to?: string } | number | string;

/** By which ads are found within a department. */
export interface AdFilter {
  search?: string;
  subCategory?: { id: number };
  /** By the id of the field. */
  fields?: Record<AdField['id'], FieldSearch>;
  region?: Partial<Region>;
  prices?: PriceLimits;
  order?: 'ASC' | 'DESC';
}

/** Whether it leaves ads out, or orders them, by more than the words of the search. */
export const isFiltering = ({ subCategory, fields = {}, region, prices, order }: AdFilter) =>
  [subCategory, region?.id, prices, order, ...Object.keys(fields)].some(Boolean);

/** The fields that ask for the ads of a department, or of one kind within it. */
export const adsBody = (
  { category_id, sub_category_id }: { category_id: number; sub_category_id?: number },
  { search, subCategory, fields = {}, region, prices, order }: AdFilter,
): Fields => ({
  category_id,
  q: search,
  region_id: region?.id,
  price_from: prices?.[0],
  price_to: prices?.[1],
  order_by: order && `price-${order.toLowerCase()}`,
  sub_category_id: sub_category_id ?? subCategory?.id,
  // In the order of the ids, as numbers among the names of a record always stand.
  fields: Object.entries(fields).map(([field_id, sought]) => ({ field_id, ...asSent(sought) })),
});

function asSent(sought: FieldSearch) {
  if (typeof sought !== 'object') return { value: sought };
  if ('id' in sought) return { value_id: sought.id };
  const { from = 0, to = 0 } = sought as { from?: string; to?: string };
  return { from, to };
}
