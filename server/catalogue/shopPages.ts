import { Router } from 'express';

import { answer, refuse } from '../answer';
import { pageOf } from '../pages';
import { categories } from './categories';
import { productRecord, productRecords } from './productRecord';
import { products, type ProductId } from './products';
import { isCalled } from './productSearch';
import { findShop, shopRecord, unknownShop, type ShopId } from './shops';

const PAGE = 12;

const bestSellers: { [id in ShopId]?: ProductId[] } = {
  1: [16, 10, 12, 14],
  3: [30, 31],
  8: [60, 61],
};

/** A shop's menus are the categories of what it sells; some departments have none. */
const menusOf = (shop: ShopId) =>
  categories
    .filter(({ id }) => products.some((one) => one.shop === shop && one.category === id))
    .map(({ id, name }) => ({ id, name }));

export const shopPages = Router();

shopPages.get('/shop/:id', (request, response) => {
  const { page, shop_menu_id: menu, q } = request.query;
  const shop = findShop(request.params.id);
  if (!shop) return refuse(response, 404, unknownShop);

  const found = products.filter(
    (product) =>
      product.shop === shop.id &&
      (!menu || product.category === Number(menu)) &&
      isCalled(product, q),
  );
  answer(response, {
    ...shopRecord(request, shop.id),
    products: pageOf(found, page, PAGE).entries.map((product) => productRecord(request, product)),
    menus: menusOf(shop.id),
    top_selling_products: productRecords(request, bestSellers[shop.id] ?? []),
  });
});
