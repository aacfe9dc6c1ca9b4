/*
 * Brings together all that the shops sell: goods written out row by row, followed by those
 * generated for the depot. `item` and `size` turn the short rows into records and keep the literal
 * id of each product in its type, from which the ids that other tables may use are derived. At the
 * end both lists are joined, products without a kind get the plain one, and the ids widen to
 * ordinary numbers.
 */
import type { Bilingual } from '../../answer';
import type { SampleProduct, SampleSize } from '../../catalogue/assortment';
import type { CategoryId } from './categories';
import { depotGoods } from './depot';
import {
  consultation,
  examination,
  feed,
  halter,
  hood,
  mixedFeed,
  plain,
  saddle,
  vaccination,
  visit,
  voucher,
} from './kinds';
import type { GoodsShopId } from './shops';

/**
 * What a row may add to its fixed columns. None of those columns is among the picked fields, so an
 * addition cannot overwrite the id, the shop or the price.
 */
type More = Partial<
  Pick<SampleProduct, 'oldPrice' | 'badge' | 'sellers' | 'sizes' | 'kind' | 'gifts' | 'bundle'>
> & {
  /** It stands in every menu of its shop. */
  isEverywhere?: boolean;
};

/**
 * The rows use it with their literal id. The default of `number` is for the joined list, where the
 * numbered goods of the depot have no literal ids.
 */
interface NamedGoods<Id extends number = number> extends More {
  /**
   * Must be unique across both lists. The depot takes 4001 to 4200, so the written goods keep to
   * numbers below that.
   */
  id: Id;
  category: CategoryId;
  /**
   * With several `sellers`, this is the shop that sells when an order names none: 3008 is then
   * bought from 41, not from 44.
   */
  shop: GoodsShopId;
  name: Bilingual;
  picture: string;
  /**
   * In the money of the UAE; the tests expect a tenth of it in Oman. When there are sizes, the
   * price of the chosen size is paid instead.
   */
  price: number;
}

/**
 * `Id` is inferred as a literal, 3001 and not number, because it is a type parameter bound to
 * number. Category and shop come as a pair in this order, and as their types share no number,
 * swapping them does not compile.
 */
const item = <Id extends number>(
  id: Id,
  [category, shop]: [CategoryId, GoodsShopId],
  en: string,
  ar: string,
  picture: string,
  price: number,
  more: More = {},
): NamedGoods<Id> => ({ id, category, shop, name: { en, ar }, picture, price, ...more });

/**
 * The text goes into `weight` even where it is a length, as with the inches of the saddle. By the
 * custom of these rows, the id is that of the product with one digit more: 30051 is the first size
 * of 3005.
 */
const size = (
  id: number,
  en: string,
  ar: string,
  price: number,
  oldPrice?: number,
): SampleSize => ({ id, weight: { en, ar }, price, oldPrice });

/**
 * Must stay without an annotation, as `NamedGoods[]` would turn the ids into plain numbers and
 * `GoodsId` would accept any of them. The same goods may stand here twice, once for each shop with
 * its own price, like alfalfa for 52 and 49. Bundles and gifts refer to other rows by id: the
 * grooming set costs 79, while its parts bought singly come to 39 + 2 × 12 + 24.5 = 87.5.
 */
const named = [
  item(3001, [4101, 41], 'Alfalfa pellets, 25 kg', 'مكعبات برسيم 25 كجم', 'lucerne', 52, {
    oldPrice: 65,
    kind: feed,
  }),
  item(3002, [4101, 44], 'Alfalfa pellets, 25 kg', 'مكعبات برسيم 25 كجم', 'lucerne', 49),
  item(3003, [4101, 41], 'Barley, 40 kg', 'شعير 40 كجم', 'barley', 68, { kind: feed }),
  item(3004, [4101, 44], 'Barley, 40 kg', 'شعير 40 كجم', 'barley', 71),
  // Nobody pays its own price, as each size has another.
  item(3005, [4101, 41], 'Camel feed', 'علف إبل', 'camel-feed', 75, {
    kind: feed,
    sizes: [
      size(30051, '20 kg', '20 كجم', 64),
      size(30052, '40 kg', '40 كجم', 118),
      size(30053, '80 kg', '80 كجم', 215),
    ],
  }),
  item(3006, [4101, 41], 'Feed of your own mix, 30 kg', 'خلطة علف خاصة 30 كجم', 'sheep-feed', 95, {
    kind: mixedFeed,
  }),
  item(3007, [4101, 41], 'Poultry feed, 10 kg', 'علف دواجن 10 كجم', 'poultry-feed', 32),
  item(3008, [4101, 41], 'Mineral lick', 'حجر أملاح معدنية', 'mineral-lick', 14, {
    sellers: [41, 44],
    isEverywhere: true,
  }),
  item(3011, [4102, 41], 'Bale of alfalfa', 'بالة برسيم', 'hay', 38),
  item(3012, [4102, 44], 'Bale of alfalfa', 'بالة برسيم', 'hay', 35, { oldPrice: 42 }),
  item(3013, [4102, 41], 'Bale of straw', 'بالة تبن', 'straw', 18),

  item(3101, [4103, 42], 'Endurance saddle', 'سرج القدرة والتحمل', 'saddle', 1450, {
    oldPrice: 1700,
    badge: { en: 'Handmade', ar: 'صناعة يدوية' },
    kind: saddle,
    sizes: [
      size(31011, '16 inches', '16 بوصة', 1450, 1700),
      size(31012, '17 inches', '17 بوصة', 1520),
      size(31013, '18 inches', '18 بوصة', 1590),
    ],
  }),
  item(3102, [4103, 42], 'Camel saddle', 'شداد إبل', 'camel-saddle', 890, { sellers: [42, 44] }),
  item(3103, [4103, 42], 'Woven halter', 'رسن منسوج', 'halter', 45, { kind: halter }),
  item(3104, [4103, 42], 'Saddle pad', 'لبادة سرج', 'saddle-pad', 95),
  item(3105, [4103, 44], 'Saddle pad', 'لبادة سرج', 'saddle-pad', 82),
  item(3106, [4103, 42], 'Lead rope', 'حبل قيادة', 'lead-rope', 29),

  item(3201, [4104, 42], 'Grooming set', 'طقم العناية بالخيل', 'grooming-set', 79, {
    oldPrice: 99,
    bundle: [
      { product: 3202, quantity: 1 },
      { product: 3203, quantity: 2 },
      { product: 3204, quantity: 1 },
    ],
  }),
  item(3202, [4104, 42], 'Horse shampoo', 'شامبو خيل', 'shampoo', 39),
  item(3203, [4104, 42], 'Sponge', 'إسفنجة', 'sponge', 12),
  item(3204, [4104, 42], 'Leather soap', 'صابون الجلد', 'soap', 24.5),
  item(3205, [4104, 44], 'Horse shampoo', 'شامبو خيل', 'shampoo', 36),
  item(3206, [4104, 44], 'First-aid kit', 'حقيبة إسعافات بيطرية', 'first-aid', 135),

  item(3301, [4105, 43], 'Falcon hood', 'برقع صقر', 'falcon-hood', 120, { kind: hood }),
  item(3302, [4105, 43], 'Falcon perch', 'وكر صقر', 'falcon-perch', 185),
  item(3303, [4105, 43], 'Feather toy', 'لعبة ريش للصقر', 'feather-toy', 35),
  item(3304, [4105, 43], 'Pair of bells', 'زوج أجراس', 'bell', 60),
  item(3305, [4105, 43], 'Falconer’s glove', 'دس الصقار', 'falcon-glove', 140, {
    oldPrice: 175,
    gifts: [
      { product: 3304, quantity: 1 },
      { product: 3303, quantity: 2 },
    ],
  }),

  item(3401, [4106, 44], 'Drinking bucket', 'دلو ماء', 'bucket', 28),

  item(3501, [2101, 46], 'Vaccination', 'تطعيم', 'vaccination', 25, { kind: vaccination }),
  item(3502, [2102, 46], 'General examination', 'فحص عام', 'examination', 150, {
    kind: examination,
  }),
  item(3503, [2103, 46], 'Vet at your stable', 'زيارة الطبيب لحظيرتك', 'home-visit', 250, {
    oldPrice: 300,
    kind: visit,
  }),
  item(3504, [2104, 46], 'Blood test', 'تحليل دم', 'laboratory', 120, { kind: examination }),
  item(3505, [2102, 46], 'X-ray', 'أشعة سينية', 'x-ray', 320, { kind: examination }),
  item(3506, [2102, 46], 'Check before you buy', 'فحص ما قبل الشراء', 'examination', 420),
  item(3507, [2102, 46], 'Online consultation', 'استشارة عن بُعد', 'examination', 80, {
    kind: consultation,
  }),
  item(3511, [2101, 47], 'Vaccination', 'تطعيم', 'vaccination', 22, { kind: vaccination }),
  item(3512, [2103, 47], 'Vet at your stable', 'زيارة الطبيب لحظيرتك', 'home-visit', 220, {
    kind: visit,
  }),
  item(3513, [2105, 47], 'Dentist for horses', 'طبيب أسنان الخيل', 'dentist', 200),
  item(3514, [2105, 47], 'Hoof trimming', 'تقليم الحوافر', 'hooves', 90),

  item(3601, [6101, 45], 'Wooden horse', 'حصان خشبي', 'wooden-horse', 160),
  item(3602, [6101, 45], 'Rider’s gift box', 'صندوق هدايا الفارس', 'riders-box', 245, {
    oldPrice: 290,
  }),
  item(3603, [6102, 45], 'Glove in a gift box', 'دس في علبة هدية', 'falcon-glove', 210),
  item(3604, [6101, 45], 'Riding lesson voucher', 'قسيمة حصة ركوب خيل', 'black-saddle', 150, {
    kind: voucher,
  }),
  item(3605, [6102, 45], 'Falcon show voucher', 'قسيمة عرض الصقور', 'falcon-perch', 95, {
    kind: voucher,
  }),
];

/** A product with a name of its own, which other tables may refer to. */
export type GoodsId = (typeof named)[number]['id'];

/**
 * The plain kind comes before the spread, so that a product's own kind replaces it; the other way
 * round, every product would be plain. A row must leave `kind` out rather than set it to
 * undefined, which would replace the plain one too. The annotation checks the rows of the depot as
 * well, which fit because their shop is the literal 44.
 */
export const products: NamedGoods[] = [...named, ...depotGoods].map((product) => ({
  kind: plain,
  ...product,
}));
