import { useState } from 'react';

import { useEndPoint } from '../components/lists/useEndPoint';
import type { Read } from '../core/requests/readers';
import type { Product } from '../product/records';
import {
  ListedProduct,
  productListBody,
  type ProductListFilter,
  type ProductListParams,
} from './productListBody';

interface ProductListOptions {
  /** Whether the highest price comes first until the customer asks for the lowest. */
  isHighestFirst?: boolean;
  readItem?: Read<Product>;
}

/** The products of a department or of a search, in the order of their prices. */
export function useProductList(
  params: ProductListParams,
  text = '',
  { isHighestFirst = true, readItem = ListedProduct }: ProductListOptions = {},
) {
  const asked = JSON.stringify([params, text]);
  const begin = () => ({ asked, search: text, filter: { isHighestFirst, text } });
  const [held, setHeld] = useState<ReturnType<typeof begin> & { filter: ProductListFilter }>(begin);
  // An open page may be asked for something else.
  if (held.asked !== asked) setHeld(begin());
  const { search, filter } = held;

  const products = useEndPoint(
    { EndPoint: 'products', APIMethoud: 'POST', APIBody: productListBody(params, filter) },
    { readItem },
  );

  const setSearch = (typed: string) => setHeld((now) => ({ ...now, search: typed }));

  /** Asks for something else, and for the text that stands in the search field now. */
  const filterData = (change: Partial<ProductListFilter> = {}) => {
    const next = { ...filter, ...change, text: search };
    setHeld((now) => ({ ...now, filter: next }));
    if (JSON.stringify(next) === JSON.stringify(filter)) products.reload();
  };

  return { products, filter, filterData, search, setSearch };
}
