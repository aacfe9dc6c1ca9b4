/*
 * Answers with the whole page of one shop: its record, what it tells about itself, its products,
 * menus and best sellers. The products are narrowed by shop, menu and search text before they are
 * split into pages, so a page is cut from the matches alone. The menus come from the whole
 * assortment and stay the same whatever the search finds.
 */
import { Router, type Request } from 'express';

import { answer, refuse } from '../answer';
import { bannerPicture } from '../banners';
import { pageOf } from '../pages';
import {
  findShop,
  unknownShop,
  type AboutShop,
  type Assortment,
  type SampleShop,
} from './assortment';
import { productRecord, productRecords } from './productRecord';
import { isCalled } from './productSearch';
import { shopRecord } from './shopRecord';

/** A shop's menus are the categories of what it sells; some departments have none. */
const menusOf = ({ categories, products }: Assortment, shop: SampleShop) =>
  categories
    .filter(({ id }) => products.some((one) => one.shop === shop.id && one.path.at(-1)!.id === id))
    .map(({ id, name }) => ({ id, name }));

/**
 * The optional discount becomes a list of one badge or none, and the remaining texts go through
 * unchanged.
 */
const aboutRecord = (request: Request, { banners, discount, ...texts }: AboutShop) => ({
  ...texts,
  banners: banners.map((name) => bannerPicture(request, name)),
  badges: discount ? [{ name: discount }] : [],
});

export const shopPages = Router();

shopPages.get('/shop/:id', (request, response) => {
  const { assortment } = request;
  const { page, shop_menu_id: menu, q } = request.query;
  const shop = findShop(assortment, request.params.id);
  if (!shop) return refuse(response, 404, unknownShop);

  // A product belongs to the last category of its path, as in menusOf. Without a menu in the query
  // every menu fits.
  const found = assortment.products.filter(
    (product) =>
      product.shop === shop.id &&
      (!menu || product.path.at(-1)!.id === Number(menu)) &&
      isCalled(product, q),
  );
  const { entries } = pageOf(found, page, assortment.shopPage);
  // Later parts win over earlier ones with the same key, so the texts about the shop may replace
  // fields of its record. A shop without such texts adds nothing.
  answer(response, {
    ...shopRecord(request, shop.id),
    ...(shop.about && aboutRecord(request, shop.about)),
    products: entries.map((product) => productRecord(request, product)),
    menus: menusOf(assortment, shop),
    top_selling_products: productRecords(request, shop.bestSellers ?? []),
  });
});
