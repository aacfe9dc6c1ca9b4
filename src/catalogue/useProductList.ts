import { useState } from 'react';

import { useEndPoint } from '../components/lists/useEndPoint';
import type { Product } from '../product/records';
import {
  ListedProduct,
  productListBody,
  type ProductListFilter,
  type ProductListParams,
} from './productListBody';

/** The products of a department or of a search, in the order of their prices. */
export function useProductList(params: ProductListParams, text = '') {
  const [search, setSearch] = useState(text);
  const [filter, setFilter] = useState<ProductListFilter>({ isHighestFirst: true, text });

  const products = useEndPoint<Product>(
    { EndPoint: 'products', APIMethoud: 'POST', APIBody: productListBody(params, filter) },
    { readItem: ListedProduct },
  );

  /** Asks for another order or range, and for the text that stands in the search field now. */
  const filterData = (change: Partial<ProductListFilter> = {}) => {
    const next = { ...filter, ...change, text: search };
    setFilter(next);
    if (JSON.stringify(next) === JSON.stringify(filter)) products.reload();
  };

  return { products, filter, filterData, search, setSearch };
}
