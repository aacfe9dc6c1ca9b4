/*
 * Loads a product and shows the cooking choices for it with the resulting price. Loaded hands the
 * product to CookedProduct, which keeps the choices, passes them to CookCard and recalculates the
 * price on each render.
 */
import { useState } from 'react';

import { Loaded } from '../../../src/components/lists/Loaded';
import { Text } from '../../../src/components/Text';
import { useAnswer } from '../../../src/core/useAnswer';
import { usePrice } from '../../../src/core/usePrice';
import { calculateTotalPrice, firstChoices } from '../../../src/product/choices';
import { CookCard } from '../../../src/product/CookCard';
import type { FullProduct } from '../../../src/product/fullProduct';
import { getProductData } from '../../../src/product/productRequests';
import { Page } from './Page';

/** A product that restaurants cook, and what it costs then. */
export const Cooking = () => (
  <Page>
    <Loaded answer={useAnswer(getProductData, 1, false)}>
      {(product) => <CookedProduct product={product} />}
    </Loaded>
  </Page>
);

function CookedProduct({ product }: { product: FullProduct }) {
  const priceText = usePrice();
  // The first choices count only on mounting; a different product passed later would keep the old
  // ones.
  const [choices, setChoices] = useState(firstChoices(product));

  // CookCard reports just the fields that changed, and they are laid over the choices of this
  // render. Fields that change together therefore belong in one call.
  return (
    <>
      <CookCard
        resturantsData={product.available_restaurants}
        productId={product.id}
        addResturant={choices.addResturant}
        resturantInfo={choices.resturantInfo}
        onChange={(change) => setChoices({ ...choices, ...change })}
      />
      <Text role="status">{priceText(calculateTotalPrice(product, choices))}</Text>
    </>
  );
}
