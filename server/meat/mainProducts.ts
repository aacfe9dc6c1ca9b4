/*
 * Lists the main products of departments 11 and 12, each with the ids of the products that belong
 * to it, in a fixed order; ProductId makes the compiler reject an id that the named products lack.
 */
import type { MainProduct } from '../catalogue/assortment';
import type { DepartmentId } from '../catalogue/departments';
import type { ProductId } from './products';

const mainProduct = (
  id: number,
  department: DepartmentId,
  en: string,
  ar: string,
  picture: string,
  products: ProductId[],
): MainProduct => ({ id, department, name: { en, ar }, picture, products });

export const mainProducts = [
  mainProduct(1, 11, 'Chicken', 'دجاج', 'whole-chicken', [20, 23, 21, 24]),
  mainProduct(2, 11, 'Eggs', 'بيض', 'eggs', [22, 25]),
  mainProduct(3, 12, 'Hamour', 'هامور', 'hamour', [30, 33]),
  mainProduct(4, 12, 'Shrimps', 'روبيان', 'shrimps', [31, 34]),
  mainProduct(5, 12, 'Kingfish', 'كنعد', 'king-fish', [32, 35]),
];
