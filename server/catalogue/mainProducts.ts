/*
 * Lists the main products of the meat departments and finds the products behind one of them by its
 * id.
 */
import { numberIn } from '../sentFields';
import type { DepartmentId } from './departments';
import type { ProductId } from './products';

const mainProduct = (
  id: number,
  en: string,
  ar: string,
  picture: string,
  products: ProductId[],
) => ({ id, name: { en, ar }, picture, products });

/** What a department is mostly visited for, with the products to choose from. */
export const mainProducts: { [id in DepartmentId]?: ReturnType<typeof mainProduct>[] } = {
  11: [
    mainProduct(1, 'Chicken', 'دجاج', 'whole-chicken', [20, 23, 21, 24]),
    mainProduct(2, 'Eggs', 'بيض', 'eggs', [22, 25]),
  ],
  12: [
    mainProduct(3, 'Hamour', 'هامور', 'hamour', [30, 33]),
    mainProduct(4, 'Shrimps', 'روبيان', 'shrimps', [31, 34]),
    mainProduct(5, 'Kingfish', 'كنعد', 'king-fish', [32, 35]),
  ],
};

/**
 * The search runs across all departments and takes the first match, so ids must not repeat between
 * them: 4 gives [31, 34], an unknown id an empty list.
 */
export const productsOfMain = (id: unknown) =>
  Object.values(mainProducts)
    .flat()
    .find((one) => one.id === numberIn(id))?.products ?? [];
