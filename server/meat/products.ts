/*
 * Holds the table of named products and joins it with the butcher's cuts into one list. The
 * product helper turns each row into a record and keeps its id as a literal type, from which
 * ProductId is derived. Tables elsewhere, such as sizes and best sellers, use ProductId as their
 * key or value, so a mistyped id fails to compile. The imports from the shops are types, so the
 * two tables can refer to each other without a cycle at run time.
 */
import type { Bilingual } from '../answer';
import type { CategoryId } from './categories';
import { butchersCuts } from './cuts';
import type { ShopId } from './shops';

/** What is written of a product here; the rest follows from its id and picture. */
export interface NamedProduct<Id extends number = number> {
  /**
   * A literal such as 1 for the named products; the default, number, serves code that takes any
   * product.
   */
  id: Id;
  category: CategoryId;
  /** The app sells the others itself. */
  shop?: ShopId;
  name: Bilingual;
  /**
   * A name without folder or ending. Products may share one: 1 and 8 both show 'naimi-sheep'.
   */
  picture: string;
  /** 0 where only the sizes have prices. */
  price: number;
  /** What it cost before it went on offer. */
  oldPrice?: number;
}

/**
 * The type parameter is inferred from the first argument, so product(1, ...) gives NamedProduct<1>
 * and not NamedProduct<number>. Where the pair has no shop, or no old price is given, the key is
 * there with undefined.
 */
const product = <Id extends number>(
  id: Id,
  [category, shop]: [category: CategoryId, shop?: ShopId],
  en: string,
  ar: string,
  picture: string,
  price: number,
  oldPrice?: number,
): NamedProduct<Id> => ({ id, category, shop, name: { en, ar }, picture, price, oldPrice });

/**
 * Left without a type annotation on purpose of the ids: NamedProduct[] would widen them to number,
 * and ProductId would then accept any number. Products 8, 9 and 17 have price 0 and get their
 * prices from their sizes. Products 1 and 2 have both, so their 1450 and 1380 must change together
 * with their first size.
 */
const named = [
  product(1, [211, 2], 'Naimi sheep', 'خروف نعيمي', 'naimi-sheep', 1450, 1650),
  product(2, [212, 2], 'Najdi sheep', 'خروف نجدي', 'najdi-sheep', 1380),
  product(3, [202], 'Mountain goat', 'تيس جبلي', 'mountain-goat', 980, 1100),
  product(4, [203, 2], 'Young camel', 'حاشي', 'young-camel', 5200),
  product(5, [204], 'Calf', 'عجل بلدي', 'calf', 6900, 7400),
  product(6, [3, 10], 'A meal for a family', 'وجبة لعائلة', 'family-meal', 60),
  product(7, [3, 11], 'A share in a well', 'سهم في بئر ماء', 'water-well', 100),
  product(8, [213, 2], 'Somali sheep', 'خروف صومالي', 'naimi-sheep', 0),
  product(9, [213], 'Romanian sheep', 'خروف روماني', 'najdi-sheep', 0),
  product(10, [1001, 1], 'Lamb shoulder', 'كتف غنم', 'lamb-shoulder', 69, 85),
  product(11, [1001, 1], 'Leg of lamb', 'فخذ غنم', 'lamb-leg', 78),
  product(12, [1001, 1], 'Lamb chops', 'ريش غنم', 'lamb-chops', 92, 110),
  product(13, [1001], 'Minced lamb', 'لحم غنم مفروم', 'minced-lamb', 45),
  product(14, [1003, 1], 'Beef steak', 'ستيك بقري', 'beef-steak', 95, 120),
  product(15, [1003], 'Beef cubes', 'مكعبات لحم بقري', 'beef-cubes', 52),
  product(16, [1006, 1], 'Barbecue box', 'صندوق الشواء', 'barbecue-box', 89, 119),
  product(17, [202, 2], 'Shami goat', 'تيس شامي', 'mountain-goat', 0),
  product(20, [11, 7], 'Whole chicken', 'دجاجة كاملة', 'whole-chicken', 24),
  product(21, [11, 7], 'Chicken legs', 'أفخاذ دجاج', 'chicken-legs', 19, 25),
  product(22, [11, 7], 'Farm eggs', 'بيض المزرعة', 'eggs', 16),
  product(23, [11, 7], 'Free-range chicken', 'دجاجة بلدية', 'whole-chicken', 38),
  product(24, [11, 7], 'Marinated chicken legs', 'أفخاذ دجاج متبلة', 'chicken-legs', 23),
  product(25, [11], 'Free-range eggs', 'بيض بلدي', 'eggs', 22),
  product(30, [12, 3], 'Hamour', 'هامور', 'hamour', 65, 79),
  product(31, [12, 3], 'Shrimps', 'روبيان', 'shrimps', 58),
  product(32, [12, 3], 'Kingfish', 'كنعد', 'king-fish', 49, 60),
  product(33, [12, 3], 'Hamour fillet', 'فيليه هامور', 'hamour', 84),
  product(34, [12, 3], 'Jumbo shrimps', 'روبيان جامبو', 'shrimps', 92),
  product(35, [12], 'Kingfish slices', 'شرائح كنعد', 'king-fish', 57),
  product(40, [13, 4], 'Vegetable box', 'صندوق خضار', 'vegetable-box', 39, 49),
  product(41, [13, 4], 'Fruit box', 'صندوق فواكه', 'fruit-box', 55),
  product(42, [13, 4], 'Khalas dates', 'تمر خلاص', 'dates', 35),
  product(43, [13, 4], 'Ajwa dates', 'تمر عجوة', 'dates', 65),
  product(50, [14, 5], 'Kabsa spices', 'بهارات الكبسة', 'spice-mix', 18),
  product(51, [14, 5], 'Saffron', 'زعفران', 'saffron', 42, 55),
  product(52, [14, 5], 'Biryani spices', 'بهارات البرياني', 'spice-mix', 19),
  product(60, [16901, 8], 'Lamb mandi', 'مندي لحم', 'lamb-mandi', 120, 145),
  product(61, [16901, 8], 'Chicken kabsa', 'كبسة دجاج', 'chicken-kabsa', 48),
  product(62, [16902, 6], 'Mixed grill', 'مشاوي مشكلة', 'mixed-grill', 85, 99),
  product(63, [16901, 8], 'Chicken mandi', 'مندي دجاج', 'chicken-kabsa', 52),
  product(64, [16902, 6], 'Shish tawook', 'شيش طاووق', 'mixed-grill', 39),
  product(65, [16901, 6], 'Grilled chicken with rice', 'دجاج مشوي مع الأرز', 'chicken-kabsa', 44),
  product(70, [168, 9], 'Gift box', 'صندوق هدية', 'gift-box', 130),
  product(80, [157, 13], 'Lamb mandi for ten', 'مندي لحم لعشرة أشخاص', 'lamb-mandi', 690),
  product(81, [157, 13], 'Kabsa for ten', 'كبسة لعشرة أشخاص', 'chicken-kabsa', 320),
  product(82, [157, 13], 'Grills for ten', 'مشاوي لعشرة أشخاص', 'mixed-grill', 460),
];

/** A product with a name of its own, which other tables may refer to. */
export type ProductId = (typeof named)[number]['id'];

/**
 * Here the ids widen to number, so the cuts fit in although ProductId doesn't cover them. Their
 * ids must differ from those above: sizesOf looks up by id, and a cut with id 1 would get the
 * sizes of the sheep.
 */
export const products: NamedProduct[] = [...named, ...butchersCuts];
