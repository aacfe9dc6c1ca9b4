/*
 * Puts together what the market's shops sell in one country, as a single Assortment. The tables
 * hold amounts in dirhams, and goods converts the prices of products, sizes and options and the
 * minimum orders of shops at the country's rate. The converted entries are copies, so the shared
 * tables keep their dirhams and each call starts from the same amounts.
 */
import { pathTo, type Assortment, type MainProduct } from '../../catalogue/assortment';
import { departments } from '../../catalogue/departments';
import { rates, type MarketCountry } from '../rates';
import { categories, type CategoryId } from './categories';
import { plain } from './kinds';
import { products, type GoodsId } from './products';
import { earlierReviews, ratingQuestions } from './reviews';
import { shopsIn } from './shops';

const places = { departments: departments.market, categories };

const mainProduct = (
  id: number,
  category: CategoryId,
  en: string,
  ar: string,
  picture: string,
  offers: GoodsId[],
): MainProduct => {
  // The path leads from the department down to the category. Its first step gives the department
  // and its last the category, so an entry names only the category and the two cannot disagree.
  const path = pathTo(places, category);
  return {
    id,
    department: path[0]!.id,
    category: path.at(-1),
    name: { en, ar },
    picture,
    products: offers,
  };
};

/** What several shops sell, each at its own price. */
const mainProducts = [
  mainProduct(101, 4101, 'Alfalfa pellets', 'مكعبات البرسيم', 'lucerne', [3001, 3002]),
  mainProduct(102, 4101, 'Barley', 'الشعير', 'barley', [3003, 3004]),
  mainProduct(103, 4102, 'Alfalfa', 'البرسيم', 'hay', [3011, 3012]),
  mainProduct(104, 4103, 'Saddle pads', 'لبادات السروج', 'saddle-pad', [3104, 3105]),
  mainProduct(105, 4104, 'Horse shampoo', 'شامبو الخيل', 'shampoo', [3202, 3205]),
  mainProduct(106, 2101, 'Vaccinations', 'التطعيمات', 'vaccination', [3501, 3511]),
  mainProduct(107, 2103, 'Home visits', 'الزيارات المنزلية', 'home-visit', [3503, 3512]),
];

/** What the market sells beside its ads, for the money of the country. */
export function goods(country: MarketCountry): Assortment {
  /** In steps of a twentieth. */
  const money = <Amount extends number | undefined>(dirhams: Amount) =>
    (dirhams && Math.round(dirhams * rates[country] * 20) / 20) as Amount;

  // Serves products, sizes and option values alike. At a rate of 0.987, for example, 10 dirhams
  // make 9.87; times 20 and rounded that is 197, which gives 9.85. A missing old price stays
  // undefined.
  const priced = <Entry extends { price?: number; oldPrice?: number }>(entry: Entry): Entry => ({
    ...entry,
    price: money(entry.price),
    oldPrice: money(entry.oldPrice),
  });

  // The discount is worked out from the dirham prices before rounding, so it is the same in every
  // country: 80 instead of 100 gives 20. The shop stands before the product's own entries, so a
  // product with its own list of sellers replaces it. Products marked isEverywhere get no menu,
  // though their path still names the category.
  return {
    isMarket: true,
    ...places,
    shops: shopsIn(country).map((shop) => ({ ...shop, minimumOrder: money(shop.minimumOrder) })),
    products: products.map(({ category, isEverywhere, kind = plain, sizes = [], ...product }) => ({
      sellers: [product.shop],
      ...priced(product),
      path: pathTo(places, category),
      menu: isEverywhere ? undefined : category,
      discount: product.oldPrice && Math.round(100 * (1 - product.price / product.oldPrice)),
      sizes: sizes.map(priced),
      kind: {
        ...kind,
        options: kind.options.map((section) => ({
          ...section,
          values: section.values.map(priced),
        })),
      },
    })),
    mainProducts,
    carousels: { 2: { banners: ['vet-at-home'] }, 4: { banners: ['feed-week'] } },
    closed: [],
    companions: [3008, 3203, 3106, 3401],
    suggestions: [3001, 3104, 3202, 3303, 3003],
    giftStore: [3601, 3202, 3303, 3104],
    cooks: [],
    ratingQuestions,
    earlierReviews,
    choiceRules: {
      priced: ['list-single-price', 'list-multi-price'],
      keepsParts: false,
      needsShop: false,
    },
    shopPage: Infinity,
    alternativesAbove: 0,
  };
}
