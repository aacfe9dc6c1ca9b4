/*
 * Makes records of the restaurants that cook what customers buy, and of their meals. A cook
 * carries prices and meals, while its name and image come from the shop record with the same id.
 */
import type { Request } from 'express';

import type { Bilingual } from '../answer';
import { productPicture } from '../pictureAddress';
import { shopRecord } from './shopRecord';

interface Meal {
  id: number;
  name: Bilingual;
  picture: string;
  price: number;
  plates: number;
}

export interface Cook {
  /** A restaurant. */
  id: number;
  /** Of each person and plate beyond those that a meal is for. */
  personPrice: number;
  platePrice: number;
  meals: Meal[];
}

export const cookRecords = (request: Request) =>
  request.assortment.cooks.map(({ id, personPrice, platePrice }) => {
    const { name, image } = shopRecord(request, id);
    return { id, name, image, person_price: personPrice, plate_price: platePrice };
  });

/**
 * Whatever else a meal holds is passed on unchanged, so a field added to Meal reaches the answer
 * too.
 */
export const mealRecords = (request: Request, { meals }: Cook) =>
  meals.map(({ picture, ...fields }) => ({
    ...fields,
    image: productPicture(request, picture),
  }));
