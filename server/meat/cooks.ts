/*
 * Lists the restaurants with their prices per person and per plate and the meals they offer.
 */
import type { Cook } from '../catalogue/cooking';

/**
 * Meal ids are written by hand as the restaurant's id times 100 plus a running number, so
 * restaurant 8 has 801 to 803.
 */
const meal = (
  id: number,
  en: string,
  ar: string,
  picture: string,
  price: number,
  plates: number,
) => ({ id, name: { en, ar }, picture, price, plates });

/** The restaurants that cook what customers buy. */
export const cooks: Cook[] = [
  {
    id: 8,
    personPrice: 15,
    platePrice: 5,
    meals: [
      meal(801, 'Mandi with rice', 'مندي مع الأرز', 'lamb-mandi', 220, 3),
      meal(802, 'Whole on one tray', 'مفطح على صينية', 'family-meal', 260, 1),
      meal(803, 'Kabsa', 'كبسة', 'chicken-kabsa', 190, 4),
    ],
  },
  {
    id: 6,
    personPrice: 12.5,
    platePrice: 8,
    meals: [
      meal(601, 'Grilled over charcoal', 'مشوي على الفحم', 'mixed-grill', 240, 4),
      meal(602, 'Slow-roasted in the oven', 'مشوي ببطء في الفرن', 'lamb-leg', 210, 2),
    ],
  },
];
