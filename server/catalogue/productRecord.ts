/*
 * Turns products into the records that lists and pages show, and adds what depends on who asks:
 * the heart and the line in the cart, both read from the request's book. Without a customer the
 * heart is off and the cart null.
 */
import type { Request } from 'express';

import { customerOf } from '../account/signedIn';
import { productPicture } from '../pictureAddress';
import { findProduct, type SampleProduct } from './assortment';
import { isQuestion } from './options';
import { shopRecord } from './shopRecord';

/** A product as lists show it, with the heart of whoever asks. */
export function productRecord(request: Request, product: SampleProduct) {
  const { id, name, path, shop, menu, picture, price, oldPrice, discount, sizes, kind } = product;
  // The product's own badge wins over the discount. A discount of 15 reads "-15%", while 0 or none
  // leaves the record without badges.
  const badge = product.badge ?? (discount && `-${discount}%`);
  const customer = customerOf(request);
  // If several lines hold the product, the first one found gives the id and quantity.
  const line =
    customer && request.book.linesOf(customer).find((one) => one.choice.product.id === id);
  return {
    id,
    name,
    image: productPicture(request, picture),
    price,
    old_price: oldPrice ?? null,
    discount,
    badges: badge ? [{ name: badge }] : undefined,
    department: path[0],
    category: path.at(-1),
    shop: shop ? shopRecord(request, shop) : null,
    in_favourite: !!customer && request.book.favouritesOf(customer).has(id),
    menu_id: menu,
    has_attributes: kind.options.some(isQuestion),
    sub_product: sizes.map(({ oldPrice: before, ...size }) => ({
      ...size,
      old_price: before ?? null,
    })),
    cart: line ? { cart_details_id: line.id, quantity: line.quantity } : null,
  };
}

/**
 * Keeps the order of the ids. Each has to exist in the request's assortment, as an unknown one
 * throws.
 */
export const productRecords = (request: Request, ids: number[]) =>
  ids.map((id) => productRecord(request, findProduct(request.assortment, id)!));

/** What comes with a product for nothing. */
export const giftRecords = (request: Request, { gifts = [] }: SampleProduct) =>
  gifts.map(({ product: id, quantity }) => ({
    gift: { image: productPicture(request, findProduct(request.assortment, id)!.picture) },
    quantity,
  }));
