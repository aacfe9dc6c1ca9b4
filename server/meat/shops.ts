/*
 * Builds the list of shops from a table of literal rows, then adds best sellers and minimum orders
 * from two tables keyed by shop id. ShopId comes from the rows, so it has to be derived before the
 * final list widens the ids to number.
 */
import type { SampleShop } from '../catalogue/assortment';
import type { DepartmentId } from '../catalogue/departments';
import type { ProductId } from './products';

/**
 * Hours come after minutes, so a shop with hours of its own has to state its minutes too.
 */
const shop = <Id extends number>(
  id: Id,
  department: DepartmentId,
  en: string,
  ar: string,
  picture: string,
  rating: number,
  minutes?: SampleShop['minutes'],
  hours: SampleShop['hours'] = ['09:00', '23:00'],
): SampleShop & { id: Id } => ({
  id,
  department,
  name: { en, ar },
  logo: `shops/${picture}-logo.webp`,
  banner: `shops/${picture}-banner.webp`,
  rating,
  minutes,
  hours,
});

/**
 * The two pictures follow the spread because they replace the paths that shop built.
 */
const charity = <Id extends number>(id: Id, en: string, ar: string, picture: string) => ({
  ...shop(id, 3, en, ar, '', 0),
  logo: picture,
  banner: picture,
});

/**
 * Closing may fall after midnight, as in 12:00 to 01:00.
 */
const named = [
  shop(1, 10, 'Palm Butchery', 'ملحمة النخلة', 'palm-butchery', 4.8, '25-30'),
  shop(2, 2, 'Dunes Livestock', 'مواشي الكثبان', 'dunes-livestock', 4.6),
  shop(3, 12, 'Harbour Fish', 'أسماك الميناء', 'harbour-fish', 4.7, 30, ['06:00', '20:00']),
  shop(4, 13, 'Valley Greens', 'خضار الوادي', 'valley-greens', 4.5, 20),
  shop(5, 14, 'Saffron Spices', 'بهارات الزعفران', 'saffron-spices', 4.9),
  shop(6, 169, 'Ember Grill', 'مشاوي الجمر', 'ember-grill', 4.4, 30, ['12:00', '01:00']),
  shop(7, 11, 'Sunrise Poultry', 'دواجن الشروق', 'sunrise-poultry', 4.3, 25, ['07:00', '21:00']),
  shop(8, 169, 'Clay Pot Kitchen', 'مطبخ الفخار', 'clay-pot-kitchen', 4.7, 30, ['11:00', '23:30']),
  shop(9, 168, 'Home Delights', 'لذائذ البيت', 'home-delights', 0),
  charity(10, 'Family Table', 'مائدة الأسرة', 'products/family-meal.webp'),
  charity(11, 'Water for All', 'الماء للجميع', 'products/water-well.webp'),
  charity(12, 'Helping Hands', 'أيادي العون', 'NewIcons/Donations.png'),
  {
    ...shop(13, 157, 'Majlis Feasts', 'ولائم المجلس', 'clay-pot-kitchen', 4.6),
    logo: 'products/lamb-mandi.webp',
  },
];

export type ShopId = (typeof named)[number]['id'];

/**
 * Each id here is a product whose own shop is that key; the types don't check this.
 */
const bestSellers: { [id in ShopId]?: ProductId[] } = {
  1: [16, 10, 12, 14],
  3: [30, 31],
  8: [60, 61],
};

const minimumOrders: { [id in ShopId]?: number } = {
  2: 700,
  3: 100,
  4: 60,
  8: 75,
};

/**
 * A shop missing from either table gets undefined there.
 */
export const shops: SampleShop[] = named.map((one) => ({
  ...one,
  bestSellers: bestSellers[one.id],
  minimumOrder: minimumOrders[one.id],
}));
