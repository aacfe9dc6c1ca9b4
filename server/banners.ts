/*
 * Keeps in one table what each banner opens, and turns banner names into records with pictures in
 * both languages. The two kinds of record differ only in field names, since bannerRecords renames
 * what slides returns.
 */
import type { Request } from 'express';

import type { DepartmentId } from './catalogue/departments';
import type { GoodsId } from './market/goods/products';
import type { ProductId } from './meat/products';
import type { ShopId } from './meat/shops';
import { pictureAddress } from './pictureAddress';

/**
 * The page decides the type of the id after it; the last three pages take none.
 */
type Target =
  | ['product', ProductId | GoodsId]
  | ['categories', DepartmentId]
  | ['shops', ShopId]
  | ['vip' | 'create_ad' | 'register_store', undefined?];

/**
 * Returns its arguments as they are. Its use is in the types: each entry is checked as a Target
 * and stays a tuple, where a bare array literal would widen.
 */
const banner = (...target: Target) => target;

/** What each banner opens. */
const banners = {
  'weekend-grill': banner('product', 16),
  sacrifice: banner('categories', 2),
  'sea-catch': banner('shops', 3),
  'thirty-minutes': banner('shops', 1),
  vip: banner('vip'),
  'post-ad': banner('create_ad'),
  'open-store': banner('register_store'),
  'feed-week': banner('product', 3001),
  'vet-at-home': banner('product', 3503),
};

/**
 * Taken from the keys of the table, so a new entry there is a valid name at once. Its name is also
 * part of the picture's file name, as in banners/vip-en.webp.
 */
export type BannerName = keyof typeof banners;

/** A picture with words in it, one for each language. */
export const bannerPicture = (request: Request, name: string) => ({
  en: pictureAddress(request, `banners/${name}-en.webp`),
  ar: pictureAddress(request, `banners/${name}-ar.webp`),
});

/** Banners as a carousel gets them. */
export const slides = (request: Request, ...names: BannerName[]) =>
  names.map((name) => {
    const [page_link, page_params] = banners[name];
    return { image: bannerPicture(request, name), page_link, page_params };
  });

/** Banners as any other place gets them. */
export const bannerRecords = (request: Request, ...names: BannerName[]) =>
  slides(request, ...names).map(({ image, page_link: page, page_params: page_id }) => ({
    image,
    page,
    page_id,
  }));
