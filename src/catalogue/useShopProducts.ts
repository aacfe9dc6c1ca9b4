import { useState } from 'react';

import { ALL } from '../components/choices/allTab';
import type { Tab } from '../components/choices/TabRow';
import { usePages, type Page } from '../components/lists/usePages';
import type { Failed } from '../core/requests/request';
import type { Product } from '../product/records';
import { BEST_SELLING } from './DepartmentTabs';
import { getShopDataSearch, type ShopContents } from './shopRequests';

interface ShopPage extends Page<Product> {
  shop: ShopContents;
}

/** Only an empty page ends them. */
const pageOf = (items: Product[]) => ({ items, hasMore: items.length > 0 });

/**
 * The products of a shop under the tab that is chosen, or those of them that match a search. Each first
 * page brings menus and best sellers too, for `onFreshTabs`.
 */
export function useShopProducts(
  shop: ShopContents,
  isThirtyMin: boolean,
  onFreshTabs: (fresh: ShopContents) => void,
) {
  const [tab, setTab] = useState<Tab>({ id: ALL });
  const [search, setSearch] = useState('');
  /** What was searched for; the field may have gone on since. */
  const [sought, setSought] = useState('');

  const askPage = async (page: number, failed: Failed): Promise<ShopPage | undefined> => {
    const answer = await getShopDataSearch(
      shop.id,
      page,
      tab.id,
      sought,
      isThirtyMin,
      undefined,
      failed,
    );
    return answer && { ...pageOf(answer.data.products), shop: answer.data };
  };

  const known: Partial<Record<number, Page<Product>>> = {
    [ALL]: sought ? undefined : pageOf(shop.products),
    [BEST_SELLING]: { items: shop.top_selling_products, hasMore: false },
  };
  const isAllKnown = tab.id === BEST_SELLING;
  const products = usePages<Product, ShopPage>([tab.id, sought], isAllKnown ? undefined : askPage, {
    first: known[tab.id],
    onLoad: (page, number) => {
      if (number === 1) onFreshTabs(page.shop);
    },
  });

  const chooseTab = (next: Tab) => {
    // All products are shown again, whatever was searched for.
    const text = next.id === ALL ? '' : search;
    setTab(next);
    setSearch(text);
    setSought(text);
  };
  const runSearch = () => {
    // The best sellers are too few to search.
    if (tab.id === BEST_SELLING) setTab({ id: ALL });
    setSought(search);
  };

  return { products, tab, chooseTab, search, setSearch, runSearch };
}
