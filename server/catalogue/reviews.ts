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

/** What was written before the server started. */
export interface EarlierReview {
  shop: number;
  daysAgo: number;
  rating: number;
  user: Bilingual;
  comment: Bilingual;
}
