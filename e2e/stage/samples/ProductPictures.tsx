/*
 * Shows the product picture component in three ways: with several pictures, with a single one and
 * with none.
 */
import { useState } from 'react';

import { Text } from '../../../src/components/Text';
import { ProductDetailsImage } from '../../../src/product/ProductDetailsImage';
import { Page } from './Page';

/**
 * The entry in the middle is called `missing` and stands between two others, so swiping has to get
 * past it.
 */
const pictures = ['lamb-chops', 'missing', 'beef-steak'].map((n) => `/pictures/products/${n}.webp`);
const marks = {
  specialProductText: 'Fresh today',
  isLimitedOffer: true,
  formattedTime: '25:10:09',
};

export function ProductPictures() {
  // Undefined until a picture of the first component is tapped, so the text starts as "Tapped:
  // undefined".
  const [tapped, setTapped] = useState<number>();
  return (
    <Page>
      <ProductDetailsImage images={pictures} setClickedImgIndex={setTapped} {...marks} />
      <Text>{`Tapped: ${tapped}`}</Text>
      <ProductDetailsImage imageUri={pictures[0]} {...marks} />
      <ProductDetailsImage specialProductText="Fresh today" />
    </Page>
  );
}
