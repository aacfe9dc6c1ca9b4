import type { Request } from 'express';

import { productPicture } from '../pictureAddress';
import { shopRecord, type ShopId } from './shops';

const meal = (
  id: number,
  en: string,
  ar: string,
  picture: string,
  price: number,
  plates: number,
) => ({ id, name: { en, ar }, picture, price, plates });

interface Cook {
  /** A restaurant. */
  id: ShopId;
  /** Of each person and plate beyond those that a meal is for. */
  personPrice: number;
  platePrice: number;
  meals: ReturnType<typeof meal>[];
}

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

export const cookRecords = (request: Request) =>
  cooks.map(({ id, personPrice, platePrice }) => {
    const { name, image } = shopRecord(request, id);
    return { id, name, image, person_price: personPrice, plate_price: platePrice };
  });

export const mealRecords = (request: Request, { meals }: Cook) =>
  meals.map(({ picture, ...fields }) => ({
    ...fields,
    image: productPicture(request, picture),
  }));
