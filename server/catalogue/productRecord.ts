import type { Request } from 'express';

import { customerOf } from '../account/signedIn';
import { productPicture } from '../pictureAddress';
import { pathTo } from './categories';
import { kindOf } from './kinds';
import { findProduct, type ProductId, type SampleProduct } from './products';
import { shopRecord } from './shops';
import { sizesOf } from './sizes';

/** A product as lists show it, with the heart of whoever asks. */
export function productRecord(request: Request, product: SampleProduct) {
  const { id, name, category, shop, picture, price, oldPrice } = product;
  const path = pathTo(category);
  const department = path[0]!;
  const customer = customerOf(request);
  const line =
    customer && request.book.linesOf(customer).find((one) => one.choice.product.id === id);
  return {
    id,
    name,
    image: productPicture(request, picture),
    price,
    old_price: oldPrice ?? null,
    department,
    category: path.at(-1),
    shop: shop ? shopRecord(request, shop) : null,
    in_favourite: !!customer && request.book.favouritesOf(customer).has(id),
    has_attributes: kindOf(product).options.length > 0,
    sub_product: sizesOf(product).map(({ oldPrice: before, ...size }) => ({
      ...size,
      old_price: before ?? null,
    })),
    cart: line ? { cart_details_id: line.id, quantity: line.quantity } : null,
  };
}

export const productRecords = (request: Request, ids: ProductId[]) =>
  ids.map((id) => productRecord(request, findProduct(id)!));
