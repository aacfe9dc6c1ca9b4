/*
 * Gathers what the page of one department shows, from its categories and products to its shops and
 * banners, by looking up its id in each list of the assortment. The lookups for banners and main
 * products are exported because single routes answer with those parts alone.
 */
import type { Request } from 'express';

import { bannerRecords, slides } from '../banners';
import { productPicture } from '../pictureAddress';
import type { Assortment, MainProduct } from './assortment';
import { categoriesUnder } from './categoryRecords';
import { IN_30_MINUTES } from './departments';
import { productRecord } from './productRecord';
import { productsIn } from './productSearch';
import { shopRecord } from './shopRecord';

/** Those of the 30-minute department are all that deliver at once. */
const shopsIn = ({ shops }: Assortment, department: number) =>
  shops.filter((shop) =>
    department === IN_30_MINUTES ? shop.minutes : shop.department === department,
  );

/**
 * A department without a carousel has no banners, which is no error.
 */
export const bannersOf = ({ carousels }: Assortment, department: number) =>
  carousels[department]?.banners ?? [];

export function mainProductRecord(request: Request, main: MainProduct) {
  // The department and the product ids are taken out here only to keep them from the record.
  const { department, products, picture, ...fields } = main;
  return { ...fields, image: productPicture(request, picture) };
}

export const mainProductsIn = ({ mainProducts }: Assortment, id: number) =>
  mainProducts.filter(({ department }) => department === id);

export function departmentContents(request: Request, id: number) {
  const { assortment } = request;
  const banners = bannersOf(assortment, id);
  // A closed department is marked with 0 but still gets all its contents. The same banners fill
  // both slider and banners, in two forms.
  return {
    is_available: assortment.closed.includes(id) ? 0 : 1,
    sub_categories: categoriesUnder(request, id),
    products: productsIn(assortment, id).map((product) => productRecord(request, product)),
    main_products: mainProductsIn(assortment, id).map((main) => mainProductRecord(request, main)),
    shops: shopsIn(assortment, id).map((shop) => shopRecord(request, shop.id)),
    slider: slides(request, ...banners),
    slider_section_name: assortment.carousels[id]?.heading ?? '',
    banners: bannerRecords(request, ...banners),
  };
}
