import { pathTo, type Assortment } from '../catalogue/assortment';
import { departments, GIFTS } from '../catalogue/departments';
import { categories } from './categories';
import { cooks } from './cooks';
import { kindOf } from './kinds';
import { mainProducts } from './mainProducts';
import { products } from './products';
import { earlierReviews, ratingQuestions } from './reviews';
import { sellersOf } from './sellers';
import { shops } from './shops';
import { sizesOf } from './sizes';

/** What the servers of the meat section sell. */
export const meat: Assortment = {
  isMarket: false,
  departments: departments.meat,
  categories,
  shops,
  products: products.map((product) => ({
    ...product,
    path: pathTo({ departments: departments.meat, categories }, product.category),
    sellers: sellersOf(product),
    sizes: sizesOf(product),
    kind: kindOf(product),
  })),
  mainProducts,
  carousels: {
    10: {
      heading: { en: 'For the weekend', ar: 'لعطلة نهاية الأسبوع' },
      banners: ['weekend-grill', 'sacrifice'],
    },
    12: { banners: ['sea-catch'] },
  },
  closed: [GIFTS],
  companions: [50, 40, 51, 42],
  suggestions: [16, 1, 31, 40, 61, 42],
  giftStore: [70, 42, 16, 51, 43, 12, 41],
  cooks,
  ratingQuestions,
  earlierReviews,
  choiceRules: {
    priced: ['cutting', 'packaging', 'list-single-price', 'list-multi-price'],
    keepsParts: true,
    needsShop: true,
  },
  shopPage: 12,
  alternativesAbove: 1,
};
