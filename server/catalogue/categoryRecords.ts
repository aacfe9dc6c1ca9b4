import type { Request } from 'express';

import { pictureAddress, productPicture } from '../pictureAddress';
import { productsIn } from './productSearch';

export const departmentRecords = (request: Request) =>
  request.assortment.departments.map(({ picture, ...fields }) => ({
    ...fields,
    image: pictureAddress(request, picture),
  }));

interface CategoryRecord {
  id: number;
  name: object;
  image: string;
  sub_categories: CategoryRecord[];
  has_one_product: 0 | 1;
  /** Of the only product that it holds. */
  product_id: number | null;
}

/** What lies one level below a department or category, each with all that is below it in turn. */
export const categoriesUnder = (request: Request, parent: number): CategoryRecord[] =>
  request.assortment.categories
    .filter((category) => category.parent === parent)
    .map(({ id, name, picture }) => {
      const held = productsIn(request.assortment, id);
      return {
        id,
        name,
        image: productPicture(request, picture),
        sub_categories: categoriesUnder(request, id),
        has_one_product: held.length === 1 ? 1 : 0,
        product_id: held.length === 1 ? held[0]!.id : null,
      };
    });
