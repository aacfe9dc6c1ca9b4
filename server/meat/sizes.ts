/*
 * Holds the sizes of animals sold by weight and age, and turns them into records with an id and
 * bilingual labels; a product without sizes gets an empty list.
 */
import type { NamedProduct, ProductId } from './products';

interface Size {
  kilos: number;
  months: number;
  price: number;
  oldPrice?: number;
}

/** Where a product has a price of its own, that is the price of its first size. */
const sizes: { [id in ProductId]?: Size[] } = {
  1: [
    { kilos: 18, months: 6, price: 1450, oldPrice: 1650 },
    { kilos: 22, months: 8, price: 1620 },
    { kilos: 26, months: 10, price: 1790 },
  ],
  2: [
    { kilos: 18, months: 7, price: 1380 },
    { kilos: 23, months: 11, price: 1560 },
  ],
  8: [
    { kilos: 12, months: 8, price: 620 },
    { kilos: 15, months: 10, price: 740 },
    { kilos: 18, months: 14, price: 860 },
  ],
  9: [
    { kilos: 16, months: 7, price: 890 },
    { kilos: 20, months: 12, price: 1040 },
  ],
  17: [
    { kilos: 14, months: 9, price: 1080, oldPrice: 1250 },
    { kilos: 18, months: 13, price: 1240 },
  ],
};

/**
 * The id comes from the position: product 8 has 80, 81 and 82. Reordering sizes changes their ids,
 * and an eleventh size of product 1 would get 20, the first of product 2.
 */
export const sizesOf = ({ id }: NamedProduct) =>
  (sizes[id as ProductId] ?? []).map(({ kilos, months, ...prices }, index) => ({
    id: id * 10 + index,
    weight: { en: `${kilos} kg`, ar: `${kilos} كجم` },
    age: { en: `${months} months`, ar: `${months} ${months > 10 ? 'شهراً' : 'أشهر'}` },
    ...prices,
  }));
