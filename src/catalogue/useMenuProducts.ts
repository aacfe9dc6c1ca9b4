import { useState } from 'react';

import { searchInData } from '../components/fields/searchInData';
import { endFailures } from '../core/failures';
import type { Product } from '../product/records';
import type { ShopContents, ShopMenu } from './shopRequests';

interface Sought {
  searchTxt: string;
  sortByPriceUp: boolean;
}

/**
 * What a shop shows that sends all its products at once: the phone itself searches and orders them, and
 * shows one menu at a time.
 */
export function useMenuProducts({ products = [], menus = [] }: Partial<ShopContents> = {}) {
  const [search, setSearch] = useState('');
  /** What was last searched for; the field may have gone on since. */
  const [sought, setSought] = useState<Sought>();
  const [chosen, setChosen] = useState<ShopMenu>();
  /** A search finds in all menus, until one of them is chosen. */
  const [isInAllMenus, setIsInAllMenus] = useState(false);
  const menu = isInAllMenus ? undefined : (chosen ?? menus[0]);

  /** What finds nothing changes nothing. */
  const find = (sortByPriceUp: boolean, isNew = search !== sought?.searchTxt) => {
    endFailures();
    const wanted = { searchTxt: search, sortByPriceUp };
    searchInData({ data: products, ...wanted }, () => {
      setSought(wanted);
      if (isNew) setIsInAllMenus(!!search);
    });
  };

  return {
    products: hitsOf(products, sought).filter(
      ({ menu_id }) => !menu || !menu_id || menu_id === menu.id,
    ),
    /** Another one after each search that has found something. */
    sought,
    menu,
    chooseMenu: (next: ShopMenu) => {
      setChosen(next);
      setIsInAllMenus(false);
    },
    search,
    setSearch,
    serachOnData: () => find(sought?.sortByPriceUp ?? true, true),
    sort: (isLowestFirst: boolean) => find(!isLowestFirst),
  };
}

/** In the order of the shop until the customer asks for another. */
function hitsOf(products: Product[], sought?: Sought) {
  let found = products;
  if (sought) {
    searchInData({ data: products, ...sought, autoComplete: true }, (hits) => {
      found = hits;
    });
  }
  return found;
}
