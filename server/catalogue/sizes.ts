import type { ProductId, SampleProduct } from './products';

interface Size {
  kilos: number;
  price: number;
  oldPrice?: number;
}

/** Where a product has a price of its own, that is the price of its first size. */
const sizes: { [id in ProductId]?: Size[] } = {
  1: [
    { kilos: 18, price: 1450, oldPrice: 1650 },
    { kilos: 22, price: 1620 },
    { kilos: 26, price: 1790 },
  ],
  2: [
    { kilos: 18, price: 1380 },
    { kilos: 23, price: 1560 },
  ],
  8: [
    { kilos: 12, price: 620 },
    { kilos: 15, price: 740 },
    { kilos: 18, price: 860 },
  ],
  9: [
    { kilos: 16, price: 890 },
    { kilos: 20, price: 1040 },
  ],
  17: [
    { kilos: 14, price: 1080, oldPrice: 1250 },
    { kilos: 18, price: 1240 },
  ],
};

export const sizesOf = ({ id }: SampleProduct) => sizes[id as ProductId] ?? [];

/** What a list shows as the price. */
export const priceOf = (sold: SampleProduct) => sold.price || (sizesOf(sold)[0]?.price ?? 0);
