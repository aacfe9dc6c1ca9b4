/*
 * Serves the shops that deliver at once: a home screen, all sections with their shops, and one
 * section page by page. Both section routes pass through `shopsNear`, so an address in a quiet
 * region gets sections without shops rather than an error.
 */
import { Router, type Request } from 'express';

import { answer, refuse } from './answer';
import { slides } from './banners';
import { shopRecords } from './catalogue/shopRecord';
import type { ShopId } from './meat/shops';
import { runningOrders } from './orders/ownOrders';
import { pageOf } from './pages';
import { numberIn } from './sentFields';

interface Section {
  id: number;
  name: object;
  shops: ShopId[];
}

/** What delivers at once, by kind. */
const zone: Section[] = [
  { id: 10, name: { en: 'Meat and poultry', ar: 'اللحوم والدواجن' }, shops: [1, 7] },
  { id: 169, name: { en: 'Restaurants', ar: 'المطاعم' }, shops: [8, 6] },
  { id: 13, name: { en: 'Groceries', ar: 'البقالة' }, shops: [4, 3, 5] },
];

/** Areas where no shop delivers at once yet. */
const quietRegions = [21];

/** The shops of a section that deliver to the address that the request names. */
function shopsNear({ world, body }: Request, { shops }: Section) {
  const address = world.addresses.find(({ id }) => id === numberIn(body.address_id));
  // An address that is not found counts as region 0, which is not quiet, so all shops of the
  // section are shown.
  return quietRegions.includes(address?.region_id ?? 0) ? [] : shops;
}

export const thirtyMinutes = Router();

thirtyMinutes.get('/home/thirty_min', (request, response) => {
  answer(response, {
    slider: slides(request, 'thirty-minutes', 'weekend-grill'),
    thirty_min: runningOrders(request),
  });
});

thirtyMinutes.post('/thirty_min_zone', (request, response) => {
  // The spread comes first, so the records replace the ids under `shops`.
  const sections = zone.map((section) => ({
    ...section,
    shops: shopRecords(request, shopsNear(request, section)),
  }));
  answer(response, sections);
});

thirtyMinutes.post('/thirty_min_zone/details', (request, response) => {
  const { category_id, page } = request.query;
  const section = zone.find(({ id }) => id === numberIn(category_id));
  if (!section) {
    return refuse(response, 404, { en: 'This section does not exist', ar: 'هذا القسم غير موجود' });
  }
  // The shops are filtered before they are cut into pages of two, so the three grocery shops take
  // two pages.
  const { entries, meta } = pageOf(shopsNear(request, section), page, 2);
  answer(response, shopRecords(request, entries), { meta });
});
