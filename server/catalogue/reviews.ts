import type { Bilingual } from '../answer';

/** A customer's stars for one question about a shop, and the ids of the tags that fit. */
export interface RatingAnswer {
  shop: number;
  customer: number;
  question: number;
  rating: number;
  tags: number[];
}

/** What a customer wrote of a shop after the last question. */
export interface Review {
  shop: number;
  customer: number;
  answers: RatingAnswer[];
  /** 0 if no stars were given. */
  rating: number;
  user: string;
  comment: string;
  created_at: string;
}

/** What customers are asked about a shop. */
export interface RatingQuestion {
  id: number;
  question: Bilingual;
  tags: { id: number; tag: Bilingual }[];
}

export const tag = (id: number, en: string, ar: string) => ({ id, tag: { en, ar } });

/** What was written before the server started. */
export interface EarlierReview<Shop extends number = number> {
  shop: Shop;
  daysAgo: number;
  rating: number;
  user: Bilingual;
  comment: Bilingual;
}

export const review = <Shop extends number>(
  shop: Shop,
  daysAgo: number,
  rating: number,
  user: Bilingual,
  comment: Bilingual,
): EarlierReview<Shop> => ({ shop, daysAgo, rating, user, comment });
