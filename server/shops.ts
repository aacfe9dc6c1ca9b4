/*
 * Keeps the sample shops and turns one into the record that the app gets. shopRecord finds the
 * shop by id, adds its department and the addresses of its pictures, and derives the flags for
 * Tamara and quick delivery from the rating and the minutes.
 */
import type { Request } from 'express';

import type { Bilingual } from './answer';
import { departmentOf } from './departments';
import { pictureAddress } from './pictureAddress';

interface SampleShop {
  id: number;
  department: number;
  name: Bilingual;
  /** Names its banner and its logo. */
  picture: string;
  rating: number;
  /** Within how many minutes it delivers; the others take no such orders. */
  minutes?: number;
  /**
   * Closing may be past midnight, as with 12:00 to 01:00.
   */
  hours: [open: string, closed: string];
}

/**
 * Hours come last, so a shop with its own hours but no quick delivery needs undefined for minutes.
 */
const shop = (
  id: number,
  department: number,
  en: string,
  ar: string,
  picture: string,
  rating: number,
  minutes?: number,
  hours: SampleShop['hours'] = ['09:00', '23:00'],
): SampleShop => ({ id, department, name: { en, ar }, picture, rating, minutes, hours });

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
];

export function shopRecord(request: Request, shopId: number) {
  // An id that isn't in shops throws here.
  const { id, name, department, picture, rating, minutes, hours } = shops.find(
    (one) => one.id === shopId,
  )!;
  // A rating of 4.5 gives has_tamara false and 4.6 gives true. Without minutes both thirty_min
  // fields are 0.
  return {
    id,
    name,
    department: departmentOf(department),
    image: pictureAddress(request, `shops/${picture}-logo.webp`),
    banner: pictureAddress(request, `shops/${picture}-banner.webp`),
    rating,
    has_tamara: rating > 4.5,
    open_time: hours[0],
    closed_time: hours[1],
    thirty_min_delivery_time: minutes ?? 0,
    thirty_min_available: minutes ? 1 : 0,
  };
}
