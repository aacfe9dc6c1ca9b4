import { isDeepStrictEqual } from 'node:util';

import type { Request } from 'express';

import { GIFTS, IN_30_MINUTES, RESTAURANTS, SACRIFICES } from '../catalogue/departments';
import type { Choice } from './choice';

export interface CartLine {
  id: number;
  choice: Choice;
  quantity: number;
}

/** What makes a cart of its own: it is sold and delivered together. */
export interface Source {
  department: number;
  /** Whether it is one of the market's departments. */
  isMarket?: boolean;
  /** Whether it comes by message or call. */
  isDigital?: boolean;
  shop?: number;
  restaurant?: number;
}

export interface SampleCart {
  id: number;
  customer: number;
  source: Source;
  lines: CartLine[];
  /** Such as "10:00 AM-12:00 PM". */
  deliveryTime?: string;
}

export function sourceOf(choice: Choice): Source {
  const { product, shop, cooking, isGift, isExpress, assortment } = choice;
  const department = product.path[0]!.id;
  const isRestaurant = shop?.department === RESTAURANTS;
  return {
    department: isGift ? GIFTS : isExpress ? IN_30_MINUTES : department,
    isMarket: assortment.isMarket,
    isDigital: product.kind.isDigital,
    shop: isRestaurant ? undefined : shop?.id,
    restaurant: isRestaurant ? shop.id : cooking?.cook.id,
  };
}

export const isSacrifice = ({ department, isMarket }: Source) =>
  department === SACRIFICES && !isMarket;

/** Whose cart it is, and on which server. */
type Asker = Pick<Request, 'world' | 'book' | 'customer'>;

/** More of what lies in the cart already makes that line grow. */
export function addToCart(asker: Asker, choice: Choice, quantity: number): CartLine {
  const lines = linesFrom(asker, sourceOf(choice));
  const same = lines.find((line) => isDeepStrictEqual(line.choice, choice));
  if (same) {
    same.quantity += quantity;
    return same;
  }
  const line = { id: asker.world.newId(), choice, quantity };
  lines.push(line);
  return line;
}

/** Of the customer's cart from there, which is new if there was none. */
function linesFrom({ world, book, customer }: Asker, source: Source) {
  const cart = book.cartsOf(customer).find((one) => isDeepStrictEqual(one.source, source));
  if (cart) return cart.lines;
  const lines: CartLine[] = [];
  book.carts.push({ id: world.newId(), customer: customer.id, source, lines });
  return lines;
}
