/*
 * Routes for departments, their categories, banners and main products, and for the product search,
 * all reading the assortment of the request. Those that depend on one department go through about,
 * which finds it first, refuses unknown ids with 404 and hands departments of ads on to later
 * handlers. The lists of main products and of found products skip that check, so an unknown
 * department gives them an empty list.
 */
import { Router, type NextFunction, type Request, type Response } from 'express';

import { answer, refuse } from '../answer';
import { bannerRecords } from '../banners';
import { pageOf } from '../pages';
import { numberIn } from '../sentFields';
import { categoriesUnder, departmentRecords } from './categoryRecords';
import {
  bannersOf,
  departmentContents,
  mainProductRecord,
  mainProductsIn,
} from './departmentContents';
import { productPages } from './productPages';
import { productRecord, productRecords } from './productRecord';
import { isCalled, productsOfMain, searchProducts } from './productSearch';

/** Answers about the department that a request names, if there is one. */
const about =
  (named: (request: Request) => unknown, read: (request: Request, id: number) => unknown) =>
  (request: Request, response: Response, next: NextFunction) => {
    const id = numberIn(named(request));
    const department = request.assortment.departments.find((one) => one.id === id);
    // The market itself knows its ads.
    if (department?.type === 'ads') return next();
    // From here on the id is that of a department in this assortment, so read need not check it
    // again.
    if (department) return answer(response, read(request, id));
    refuse(response, 404, { en: 'This department does not exist', ar: 'هذا القسم غير موجود' });
  };

const inBody = ({ body }: Request) => body.category_id;

export const catalogue = Router();
catalogue.use(productPages);

/** All, or those of one type. */
catalogue.get('/categories', (request, response) => {
  // Once a type is asked for, departments without one are left out.
  const { type } = request.query;
  answer(
    response,
    departmentRecords(request).filter((department) => !type || department.type === type),
  );
});

// Has to stand before /categories/:id, which would otherwise take "sub-categories" for an id.
catalogue.get(
  '/categories/sub-categories',
  about(({ query }) => query.category_id, categoriesUnder),
);
catalogue.post('/categories/sub-categories', about(inBody, categoriesUnder));

catalogue.get(
  '/categories/:id',
  about(
    ({ params }) => params.id,
    (request, id) => {
      // With a main product in the query, the answer holds its products alone. It is looked up
      // among all departments, not just the one in the path, and an unknown one gives an empty
      // list.
      const main = request.query.main_product_id;
      return main
        ? { products: productRecords(request, productsOfMain(request.assortment, main)) }
        : departmentContents(request, id);
    },
  ),
);

catalogue.post(
  '/banners/category',
  about(inBody, (request, id) => bannerRecords(request, ...bannersOf(request.assortment, id))),
);

catalogue.post('/main_products', (request, response) => {
  const { assortment, body, query } = request;
  // Names are matched before the pages are cut, so a page is filled from matches alone.
  const found = mainProductsIn(assortment, numberIn(body.category_id)).filter((main) =>
    isCalled(main, body.q),
  );
  const { entries, meta } = pageOf(found, query.page, 4);
  answer(
    response,
    entries.map((main) => mainProductRecord(request, main)),
    { meta },
  );
});

catalogue.post('/products', (request, response) => {
  const found = searchProducts(request.assortment, request.body);
  answer(
    response,
    found.map((product) => productRecord(request, product)),
  );
});
