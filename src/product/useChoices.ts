/*
 * Keeps the choices of a product page in state and changes them by merging into a copy.
 */
import { useState } from 'react';

import { firstChoices, type Choice, type ProductChoices } from './choices';
import type { FullProduct } from './fullProduct';

/** What the customer has chosen on the page of a product. */
export function useChoices(product: FullProduct, shop: ProductChoices['shop']) {
  // The first choices are worked out on mount only; another `product` or `shop` later doesn't
  // reset them.
  const [choices, setChoices] = useState(() => firstChoices(product, shop));
  return {
    choices,
    change: (part: Partial<ProductChoices>) => setChoices((now) => ({ ...now, ...part })),
    // A new choice replaces the earlier one of the same section and leaves the other sections
    // alone.
    choose: (section: number, choice: Choice) =>
      setChoices((now) => ({ ...now, choosenItems: { ...now.choosenItems, [section]: choice } })),
  };
}
