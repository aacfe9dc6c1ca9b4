import type { Request } from 'express';

import { bannerRecords, slides, type BannerName } from '../banners';
import { productPicture } from '../pictureAddress';
import { categoriesUnder } from './categoryRecords';
import { GIFTS, IN_30_MINUTES, type DepartmentId } from './departments';
import { mainProducts } from './mainProducts';
import { productRecord } from './productRecord';
import { productsIn } from './productSearch';
import { shopRecord, shops } from './shops';

type ByDepartment<Value> = { [id in DepartmentId]?: Value };

/** The banners of a department. The heading above them may be missing. */
const carousels: ByDepartment<{ heading?: object; banners: BannerName[] }> = {
  10: {
    heading: { en: 'For the weekend', ar: 'لعطلة نهاية الأسبوع' },
    banners: ['weekend-grill', 'sacrifice'],
  },
  12: { banners: ['sea-catch'] },
};

const closed: DepartmentId[] = [GIFTS];

/** Those of the 30-minute department are all that deliver at once. */
const shopsIn = (department: DepartmentId) =>
  shops.filter((shop) =>
    department === IN_30_MINUTES ? shop.minutes : shop.department === department,
  );

export const bannersOf = (department: DepartmentId) => carousels[department]?.banners ?? [];

export const departmentContents = (request: Request, id: DepartmentId) => ({
  is_available: closed.includes(id) ? 0 : 1,
  sub_categories: categoriesUnder(request, id),
  products: productsIn(id).map((product) => productRecord(request, product)),
  main_products: (mainProducts[id] ?? []).map(({ picture, products, ...fields }) => ({
    ...fields,
    image: productPicture(request, picture),
  })),
  shops: shopsIn(id).map((shop) => shopRecord(request, shop.id)),
  slider: slides(request, ...bannersOf(id)),
  slider_section_name: carousels[id]?.heading ?? '',
  banners: bannerRecords(request, ...bannersOf(id)),
});
