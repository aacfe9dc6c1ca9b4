/*
 * Builds the record of a shop that other answers include. Its rating is worked out anew each time
 * from the table and the stars in world.reviews, so a new review counts at once.
 */
import type { Request } from 'express';

import { pictureAddress } from '../pictureAddress';
import { departmentOf, findShop, type SampleShop } from './assortment';

/**
 * The id must belong to the request's assortment. For an unknown one findShop gives nothing, and
 * taking the shop apart throws.
 */
export function shopRecord(request: Request, shopId: number) {
  const shop = findShop(request.assortment, shopId)!;
  const { id, name, department, logo, banner, minutes, hours, about } = shop;
  const rating = ratingOf(request, shop);
  return {
    id,
    name,
    department: departmentOf(request.assortment, department),
    image: pictureAddress(request, logo),
    banner: pictureAddress(request, banner),
    cover_image: about && pictureAddress(request, banner),
    rating,
    has_tamara: rating > 4.5,
    open_time: hours[0],
    closed_time: hours[1],
    thirty_min_delivery_time: minutes ?? 0,
    thirty_min_available: minutes ? 1 : 0,
  };
}

export const shopRecords = (request: Request, ids: number[]) =>
  ids.map((id) => shopRecord(request, id));

/** The rating of the table counts as that of so many customers. */
const EARLIER = 20;

/**
 * Two reviews of 3 stars for a shop rated 4.8 give (96 + 6) / 22, rounded to 4.6. A table rating
 * of 0 has no weight, so there the reviews decide alone.
 */
function ratingOf({ world }: Request, { id, rating }: SampleShop) {
  const stars = world.reviews
    .filter((review) => review.shop === id && review.rating)
    .map((review) => review.rating);
  if (!stars.length) return rating;
  const earlier = rating ? EARLIER : 0;
  const sum = stars.reduce((total, given) => total + given, rating * earlier);
  return Math.round((sum / (earlier + stars.length)) * 10) / 10;
}
