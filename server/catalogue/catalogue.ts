import { Router, type Response } from 'express';

import { answer, refuse } from '../answer';
import { bannerRecords } from '../banners';
import { numberIn } from '../sentFields';
import { categoriesUnder, departmentRecords, isMarket } from './categoryRecords';
import { bannersOf, departmentContents } from './departmentContents';
import { departments, type DepartmentId } from './departments';
import { productsOfMain } from './mainProducts';
import { productPages } from './productPages';
import { productRecord, productRecords } from './productRecord';
import { searchProducts } from './productSearch';

/** Answers about the department that a request names, if there is one. */
function answerAbout(id: unknown, response: Response, read: (id: DepartmentId) => unknown) {
  const department = departments.meat.find((one) => one.id === numberIn(id));
  if (department) return answer(response, read(department.id));
  refuse(response, 404, { en: 'This department does not exist', ar: 'هذا القسم غير موجود' });
}

export const catalogue = Router();

/** All, or those of one type. */
catalogue.get('/categories', (request, response) => {
  const { type } = request.query;
  answer(
    response,
    departmentRecords(request).filter((department) => !type || department.type === type),
  );
});

// What follows knows the meat section only.
catalogue.use((request, _response, next) => next(isMarket(request) ? 'router' : undefined));
catalogue.use(productPages);

catalogue.get('/categories/:id', (request, response) => {
  const mainProduct = request.query.main_product_id;
  answerAbout(request.params.id, response, (id) =>
    mainProduct
      ? { products: productRecords(request, productsOfMain(mainProduct)) }
      : departmentContents(request, id),
  );
});

catalogue.post('/categories/sub-categories', (request, response) => {
  answerAbout(request.body.category_id, response, (id) => categoriesUnder(request, id));
});

catalogue.post('/banners/category', (request, response) => {
  answerAbout(request.body.category_id, response, (id) => bannerRecords(request, ...bannersOf(id)));
});

catalogue.post('/products', (request, response) => {
  const found = searchProducts(request.body).map((product) => productRecord(request, product));
  answer(response, found);
});
