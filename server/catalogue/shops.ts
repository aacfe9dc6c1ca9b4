/*
 * Holds a table of shops and builds their records from it. The helpers shop and charity fill the
 * rows, and the ids of the rows form the type ShopId, which the record functions demand. The
 * pictures turn into addresses for the request, and the rating is worked out from the row and the
 * reviews in the world.
 */
import type { Request } from 'express';

import type { Bilingual } from '../answer';
import { pictureAddress } from '../pictureAddress';
import { numberIn } from '../sentFields';
import { departmentOf, type DepartmentId } from './departments';

interface SampleShop<Id extends number = number> {
  id: Id;
  department: DepartmentId;
  name: Bilingual;
  logo: string;
  banner: string;
  /**
   * 0 if the shop has none yet; ratingOf then gives it no weight.
   */
  rating: number;
  /** Within how many minutes it delivers; the others take no such orders. */
  minutes?: number;
  /**
   * The closing time may be the smaller one, as with 12:00 to 01:00, which runs past midnight.
   */
  hours: [open: string, closed: string];
}

/**
 * Id keeps the literal number, so that shop(1, …) has the id type 1. With a plain number ShopId
 * would become number too, and the compiler would accept any id.
 */
const shop = <Id extends number>(
  id: Id,
  department: DepartmentId,
  en: string,
  ar: string,
  picture: string,
  rating: number,
  minutes?: number,
  hours: SampleShop['hours'] = ['09:00', '23:00'],
): SampleShop<Id> => ({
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
 * Takes the whole path of one picture, where shop takes only the name within its folder. Both
 * pictures must follow the spread, or those built by shop would win.
 */
const charity = <Id extends number>(id: Id, en: string, ar: string, picture: string) => ({
  ...shop(id, 3, en, ar, '', 0),
  logo: picture,
  banner: picture,
});

/**
 * Ids must stay unique, since findShop stops at the first match. In the last row the logo follows
 * the spread and replaces the built one, while the banner stays.
 */
export const shops = [
  shop(1, 10, 'Palm Butchery', 'ملحمة النخلة', 'palm-butchery', 4.8, 25),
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

export type ShopId = (typeof shops)[number]['id'];

/** The shop that a request names, if there is one. */
export const findShop = (id: unknown) => shops.find((one) => one.id === numberIn(id));

export const unknownShop = { en: 'This shop does not exist', ar: 'هذا المتجر غير موجود' };

/**
 * ShopId allows only ids from the table, which is why the shop can be taken as found. has_tamara
 * follows the blended rating, so reviews can switch it.
 */
export function shopRecord(request: Request, shopId: ShopId) {
  const shop = findShop(shopId)!;
  const { id, name, department, logo, banner, minutes, hours } = shop;
  const rating = ratingOf(request, shop);
  return {
    id,
    name,
    department: departmentOf(department),
    image: pictureAddress(request, logo),
    banner: pictureAddress(request, banner),
    rating,
    has_tamara: rating > 4.5,
    open_time: hours[0],
    closed_time: hours[1],
    thirty_min_delivery_time: minutes ?? 0,
    thirty_min_available: minutes ? 1 : 0,
  };
}

export const shopRecords = (request: Request, ids: ShopId[]) =>
  ids.map((id) => shopRecord(request, id));

/** The rating of the table counts as that of so many customers. */
const EARLIER = 20;

/**
 * Valley Greens has 4.5 in the table. Three reviews of 5 stars give (90 + 15) / 23, about 4.57,
 * which is rounded to 4.6 and so passes the limit for has_tamara; two would leave it at 4.5.
 */
function ratingOf({ world }: Request, { id, rating }: SampleShop) {
  const stars = world.reviews
    .filter((review) => review.shop === id && review.rating)
    .map((review) => review.rating);
  if (!stars.length) return rating;
  // Without a rating in the table the reviews count alone: one of 4 stars makes 4, not 4 spread
  // over 21 customers.
  const earlier = rating ? EARLIER : 0;
  const sum = stars.reduce((total, given) => total + given, rating * earlier);
  return Math.round((sum / (earlier + stars.length)) * 10) / 10;
}
